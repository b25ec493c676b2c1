import type { PromptRequest } from './interfaces/dialogs';
import { createListeners } from './listeners';

export interface PendingPrompt extends PromptRequest {
  id: number;
  answer(text: string | null): void;
}

const changes = createListeners<void>();
let pending: PendingPrompt[] = [];
let lastId = 0;

function setPending(prompts: PendingPrompt[]) {
  pending = prompts;
  changes.emit();
}

/** The prompts that wait for `PromptHost`, which shows one at a time. */
export const promptQueue = {
  subscribe: changes.add,
  first: () => pending[0],
  ask: (request: PromptRequest) =>
    new Promise<string | null>((resolve) => {
      const id = ++lastId;
      const answer = (text: string | null) => {
        setPending(pending.filter((prompt) => prompt.id !== id));
        resolve(text);
      };
      setPending([...pending, { ...request, id, answer }]);
    }),
};
