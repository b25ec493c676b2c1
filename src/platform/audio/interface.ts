export interface PlaybackControl {
  /** Silences the sound, or keeps it from starting. */
  signal: AbortSignal;
  onStart(): void;
}

export type PlaybackEnd = 'finished' | 'stopped' | 'failed';

export interface AudioPlayer {
  /**
   * Loads a file, plays it and releases it. The sound can be heard even if the phone is muted. Rejects when the file
   * cannot be loaded. Resolves with "failed" if the sound breaks off.
   */
  play(path: string, control: PlaybackControl): Promise<PlaybackEnd>;
}
