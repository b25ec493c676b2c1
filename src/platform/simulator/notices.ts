import { systemColors } from '../systemColors';
import { element, hasPage } from './page';

const DURATION_MS = 3500;

/**
 * Returns a function that shows a line of text at `place` and removes the line that it showed before. Touches pass
 * through the text.
 */
function noticeAt(place: string, role: string) {
  let shown: HTMLElement | undefined;
  return (text: string) => {
    if (!hasPage) return;
    const { surface, text: color } = systemColors.dark;
    const notice = element(
      'div',
      `position:fixed;left:50%;${place};transform:translate(-50%,-50%);z-index:2147483647;pointer-events:none;
       width:max-content;max-width:80vw;padding:12px 16px;border-radius:20px;background:${surface};color:${color};
       font:14px system-ui,sans-serif;white-space:pre-line;overflow-wrap:anywhere`,
      text,
    );
    notice.role = role;
    shown?.remove();
    shown = document.body.appendChild(notice);
    setTimeout(() => notice.remove(), DURATION_MS);
  };
}

export const showToast = noticeAt('top:50%', 'alert');

/** Tells a person previewing the app what a phone would have done at this point. */
export const showNotice = noticeAt('top:80%', 'status');
