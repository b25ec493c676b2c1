interface CurlRequest {
  uri: string;
  options: { method: string; headers?: Record<string, string>; body?: string };
}

/** Nothing is special to a shell inside single quotes, except the quote itself. */
const quoted = (text: string) => `'${text.replaceAll("'", "'\\''")}'`;

/** A shell command that repeats a request, for diagnostics. Its values are quoted, and the bearer token is hidden. */
export function fetchToCurl({ uri, options: { method, headers = {}, body } }: CurlRequest): string {
  const headerOptions = Object.entries(headers).map(
    ([name, value]) => `-H ${quoted(`${name}: ${name.toLowerCase() === 'authorization' ? '***' : value}`)}`,
  );
  return ['curl -X', quoted(method), ...headerOptions, ...(body ? ['-d', quoted(body)] : []), quoted(uri)].join(' ');
}
