/** The service's refusals can be told apart only by their English words. */
export const mentions = (error: unknown, words: string) =>
  error instanceof Error && error.message.toLowerCase().includes(words.toLowerCase());
