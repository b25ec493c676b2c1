export interface PlaybackControl {
  /** Silences the sound, or keeps it from starting. */
  signal: AbortSignal;
  onStart(): void;
}

export type PlaybackEnd = 'finished' | 'stopped' | 'failed';

export interface AudioPlayer {
  /**
   * Loads a file, plays it and releases it. It is heard with the ringer switched off too. Rejects when the file cannot
   * be loaded; "failed" is a sound that broke off.
   */
  play(path: string, control: PlaybackControl): Promise<PlaybackEnd>;
}
