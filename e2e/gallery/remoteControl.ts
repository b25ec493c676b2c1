import { currentScreenName, returnToTabs, show } from '@/core/navigation';

/** Lets a journey reach a screen whose way in is closed, as when every request fails. */
const remoteControl = { currentScreenName, returnToTabs, show };

declare global {
  interface Window {
    remoteControl: typeof remoteControl;
  }
}

window.remoteControl = remoteControl;
