export interface Memory {
  /** iOS is running short of memory. Answers the function that stops listening. */
  onWarning(listener: () => void): () => void;
}
