import type { AlertButton } from '../dialogs/interface';
import { systemColors } from '../systemColors';
import { element, hasPage } from './page';

interface DialogButton extends Omit<AlertButton, 'onPress'> {
  /** Receives the typed text if the dialog has an input. */
  onPress?(text: string): void;
}

export interface SimulatedDialog {
  title: string;
  message?: string;
  input?: Partial<Pick<HTMLInputElement, 'type' | 'placeholder' | 'value' | 'min' | 'max'>>;
  buttons: DialogButton[];
  userInterfaceStyle?: 'light' | 'dark';
  /** If this is given, Escape closes the dialog. Otherwise Escape presses the cancel button, if there is one. */
  onDismiss?(): void;
}

const open = new Map<SimulatedDialog, HTMLDialogElement | undefined>();

function close(dialog: SimulatedDialog) {
  open.get(dialog)?.close();
  open.get(dialog)?.remove();
  open.delete(dialog);
}

function press(dialog: SimulatedDialog, { onPress }: DialogButton, text: string) {
  close(dialog);
  // An alert's handler is called without arguments, as on a phone.
  const handler: ((...text: string[]) => void) | undefined = onPress;
  handler?.(...(dialog.input ? [text] : []));
}

function dismiss(dialog: SimulatedDialog) {
  const cancel = dialog.buttons.find(({ style }) => style === 'cancel');
  if (dialog.onDismiss) {
    close(dialog);
    dialog.onDismiss();
  } else if (cancel) {
    press(dialog, cancel, '');
  }
}

function draw(dialog: SimulatedDialog): HTMLDialogElement {
  const systemStyle = matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light';
  const scheme = dialog.userInterfaceStyle ?? systemStyle;
  const colors = systemColors[scheme];
  const input = element('input', 'box-sizing:border-box;width:100%;margin-bottom:12px;padding:8px;font:inherit');
  Object.assign(input, { ariaLabel: dialog.input?.placeholder ?? dialog.title }, dialog.input);

  const buttons = dialog.buttons.map((button) => {
    const color = button.style === 'destructive' ? colors.destructive : colors.action;
    const node = element(
      'button',
      `padding:10px 12px;border:0;background:none;color:${color};font:inherit;font-weight:600;cursor:pointer`,
      button.text,
    );
    node.onclick = () => (button.style === 'cancel' || input.reportValidity()) && press(dialog, button, input.value);
    return node;
  });

  const node = element(
    'dialog',
    `box-sizing:border-box;width:min(86vw,340px);padding:20px 20px 10px;border:0;border-radius:16px;
     color-scheme:${scheme};background:${colors.surface};color:${colors.text};font:15px/1.35 system-ui,sans-serif;
     box-shadow:0 0 0 100vmax ${systemColors.scrim}`,
    element('h2', 'margin:0 0 8px;font-size:18px', dialog.title),
    element('p', 'margin:0 0 12px;white-space:pre-line;overflow-wrap:anywhere', dialog.message ?? ''),
    dialog.input ? input : '',
    element('div', 'display:flex;flex-wrap:wrap;justify-content:flex-end', ...buttons),
  );
  node.role = 'alertdialog';
  node.ariaLabel = dialog.title;
  // The app's modals close when Escape is released. So the dialog stays open until then, and stops the event, which
  // would otherwise close the modal beneath the dialog too.
  node.onkeydown = (event) => void (event.key === 'Escape' && event.preventDefault());
  node.onkeyup = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') dismiss(dialog);
  };
  document.body.appendChild(node).showModal();
  return node;
}

/** Opens a dialog. Returns a function that closes it without an answer. */
export function openDialog(dialog: SimulatedDialog) {
  open.set(dialog, hasPage ? draw(dialog) : undefined);
  return () => close(dialog);
}

/** The dialog in front, for unit tests. End-to-end tests find it by its role, "alertdialog". */
export const topDialog = () => [...open.keys()].at(-1);

/** Presses a button of the dialog in front, after typing `text` into its input. */
export function answerDialog(buttonText: string, text = '') {
  const dialog = topDialog();
  const button = dialog?.buttons.find((each) => each.text === buttonText);
  if (!dialog || !button) throw new Error(`No open dialog has a button "${buttonText}"`);
  press(dialog, button, text);
}

export const closeDialogs = () => [...open.keys()].forEach(close);
