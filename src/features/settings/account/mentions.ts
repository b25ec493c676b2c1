/** The service tells its refusals apart only by their English words. */
export const mentions = (error: unknown, words: string) =>
  error instanceof Error && error.message.toLowerCase().includes(words.toLowerCase());
