export interface TransportRequest {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
  /** After how many milliseconds a request without an answer is given up. Only uploads need more than the default. */
  timeout?: number;
}

export interface TransportResponse {
  ok: boolean;
  status: number;
  statusText: string;
  /** The address that was asked for. */
  url: string;
  headers: { get(name: string): string | null };
  text(): Promise<string>;
  /** Returns `undefined` for an empty body. */
  json(): Promise<unknown>;
  bytes(): Promise<Uint8Array>;
}

/** The message of each failure, the same on every system. A cancelled request also has the name "AbortError". */
export const TransportFailure = {
  Cancelled: 'Aborted',
  TimedOut: 'Network request timed out',
  Unreachable: 'Network request failed',
  Unparsable: 'JSON Parse error: the body is not JSON',
} as const;

export interface Transport {
  /** Resolves for any status. `send` and the methods that read the body reject with a `TransportFailure` message. */
  send(url: string, request?: TransportRequest): Promise<TransportResponse>;
}
