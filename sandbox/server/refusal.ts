/** Ends a request with an error status. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    detail: string,
    readonly body: unknown = { status, detail },
    readonly headers: Record<string, string> = {},
  ) {
    super(detail);
  }
}

/** The app shows `detail`. Pass `body` where an endpoint words its errors in another shape. */
export function refuse(status: number, detail: string, body?: unknown): never {
  throw new Refusal(status, detail, body);
}
