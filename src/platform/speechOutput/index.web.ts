import { simulator } from '../simulator';
import { showNotice } from '../simulator/notices';
import { playSilence } from '../simulator/silence';
import type { SpeechOutput } from './interface';

export const speechOutput: SpeechOutput = {
  async getVoices() {
    simulator.check('speechOutput.getVoices');
    return simulator.read('speechOutput').voices;
  },
  async speak(text, voice, control) {
    simulator.perform('speechOutput.speak', text, voice.id);
    showNotice(`The device reads aloud in ${voice.language}.`);
    return playSilence(control);
  },
  async requestInstallEngine() {
    simulator.perform('speechOutput.requestInstallEngine');
    showNotice('The system offers to install a speech engine.');
  },
};
