export interface Memory {
  /** Calls `listener` when iOS is running short of memory. Returns a function that stops listening. */
  onWarning(listener: () => void): () => void;
}
