import type { ShareOutcome } from '../../share/interface';

export const links: { initialUrl: string | null; schemes: string[] } = {
  initialUrl: null,
  /** The schemes of links that an installed app opens. */
  schemes: ['http', 'https', 'mailto', 'tel', 'telprompt', 'sms', 'geo', 'maps', 'app-settings', 'tavorin'],
};

/** What the user does in the share sheet. */
export const share: Pick<ShareOutcome, 'action'> = { action: 'shared' };

export const storeReview = { isAvailable: true, answer: true };

export interface ChosenFile {
  name: string;
  mimeType: string;
  base64: string;
}

/** What the user chooses in an image or document picker. With "ask", the browser's file dialog opens. */
export const picker: { choice: ChosenFile | 'cancel' | 'ask' } = { choice: 'ask' };
