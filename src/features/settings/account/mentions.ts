/** Whether the service's error text contains the given words. Its refusals have no codes, only English texts. */
export const mentions = (error: unknown, words: string) =>
  error instanceof Error && error.message.toLowerCase().includes(words.toLowerCase());
