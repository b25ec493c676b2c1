import type { DeviceVoice } from '../../speechOutput/interface';

export const speechRecognition = {
  isAvailable: true,
  /** What the user says, one sentence each time the microphone opens. */
  sentences: ['How much is my home worth?', 'How have prices changed in my area?'],
  turn: 0,
};

/** Without `voices`, the device has no speech engine. */
export const speechOutput: { voices: DeviceVoice[] | null; speakingMs: number } = {
  voices: ['en-US', 'es-ES', 'pt-PT', 'tr-TR'].map((language) => ({ id: language, language, needsNetwork: false })),
  speakingMs: 3000,
};
