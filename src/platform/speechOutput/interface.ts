import type { PlaybackControl, PlaybackEnd } from '../audio/interface';

export interface DeviceVoice {
  id: string;
  /** A language tag, such as "tr-TR". */
  language: string;
  needsNetwork: boolean;
}

export interface SpeechOutput {
  /** The voices of the device's speech engine, once it is ready. Null when the device has no engine. */
  getVoices(): Promise<DeviceVoice[] | null>;
  /**
   * Speaks a text. Other audio gets quieter meanwhile, where the system allows it. Rejects when the engine cannot
   * start.
   */
  speak(text: string, voice: DeviceVoice, control: PlaybackControl): Promise<PlaybackEnd>;
  /** On Android, opens the system's page or the store, where the user can install an engine. */
  requestInstallEngine(): Promise<void>;
}
