import { base64 } from '../base64';
import { simulator } from '.';
import { element, hasPage } from './page';
import type { ChosenFile } from './slices/otherApps';

export async function chooseFile(types: string[]): Promise<ChosenFile | null> {
  const { choice } = simulator.read('picker');
  if (typeof choice === 'object') return choice;
  if (choice === 'cancel' || !hasPage) return null;

  const input = Object.assign(element('input', 'display:none'), { type: 'file', accept: types.join() });
  await new Promise((resolve) => {
    input.onchange = resolve;
    input.oncancel = resolve;
    document.body.appendChild(input).click();
  });
  input.remove();
  const file = input.files?.[0];
  if (!file) return null;
  return { name: file.name, mimeType: file.type, base64: base64.encode(new Uint8Array(await file.arrayBuffer())) };
}
