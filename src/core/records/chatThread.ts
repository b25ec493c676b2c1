/** One conversation with the assistant, as the service keeps it. */
export interface ChatThreadRecord {
  thread_id: string;
  title: string;
  /** UTC. */
  update_date: string;
  message_count: number;
}

/** The answer of `ai.history`. */
export interface ChatHistory {
  threads?: ChatThreadRecord[];
}
