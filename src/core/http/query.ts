type Scalar = string | number | boolean;
type QueryValue = Scalar | readonly Scalar[] | null | undefined;

/** Requires every field to be a query value. Unlike `Record<string, QueryValue>`, it also accepts an interface. */
export type Query<Parameters> = { [Key in keyof Parameters]: QueryValue };

function append(url: string, parameters: object, write: (value: Scalar) => string): string {
  const pairs = Object.entries(parameters)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([key, value]) => `${write(key)}=${[value].flat().map(write).join(',')}`);
  return pairs.length > 0 ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;
}

/**
 * Percent-encodes a text. `encodeURIComponent` would throw for half an emoji, which a length limit can leave at the
 * end.
 */
export function encodeText(value: Scalar): string {
  const whole = String(value).replace(/[\ud800-\udbff][\udc00-\udfff]|[\ud800-\udfff]/g, (units) =>
    units.length === 2 ? units : '\ufffd',
  );
  return encodeURIComponent(whole);
}

/** Decodes a text. If an escape in it is malformed, the text is returned as it is. */
export function decodeText(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Appends the parameters that are present, in order and percent-encoded. A list is joined by commas. */
export function withQuery<Parameters extends Query<Parameters>>(url: string, parameters: Parameters): string {
  return append(url, parameters, encodeText);
}

/** As `withQuery`, but encodes nothing. Only for numbers, codes and values that are encoded already. */
export function addParameters<Parameters extends Query<Parameters>>(url: string, parameters: Parameters): string {
  return append(url, parameters, String);
}

/** Appends each value as exactly one path segment, whatever it holds. */
export function withPath(url: string, ...segments: Scalar[]): string {
  // Even the encoded dots "%2E%2E" lead up one level. A segment of dots is therefore encoded twice. It is then an
  // ordinary name, and one that the service does not know.
  const segmentOf = (value: Scalar) => encodeText(value).replace(/^\.\.?$/, (dots) => '%252E'.repeat(dots.length));
  return [url, ...segments.map(segmentOf)].join('/');
}

/** Sorts the parameters, so that the same query always has the same address, and one entry in the response cache. */
export function sortByKeys<Parameters extends object>(parameters: Parameters): Parameters {
  const entries = Object.entries(parameters).sort(([a], [b]) => (a < b ? -1 : 1));
  return Object.assign(Object.fromEntries(entries), parameters);
}
