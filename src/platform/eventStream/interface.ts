export interface StreamEvent {
  /** The event's type, which is "message" unless the server names another. */
  type: string;
  data: string;
}

export interface StreamRequest {
  headers: Record<string, string>;
  body: string;
  /** Closes the stream. No event is delivered afterwards. */
  signal: AbortSignal;
}

export interface EventStream {
  /**
   * Posts the body and passes each server-sent event of the answer to `onEvent`. Resolves when the server ends the
   * answer, and rejects for an error status, a broken connection or two minutes of silence. It never reconnects: that
   * would post the body again.
   */
  post(url: string, request: StreamRequest, onEvent: (event: StreamEvent) => void): Promise<void>;
}
