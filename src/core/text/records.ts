/** True for a record or a list. */
export function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/** Deep equality of plain data, without conversion between types. */
export function isEqualObjects(first: unknown, second: unknown): boolean {
  if (!isObject(first) || !isObject(second)) return first === second;
  const names = Object.getOwnPropertyNames(first);
  return (
    names.length === Object.getOwnPropertyNames(second).length &&
    names.every((name) => isEqualObjects(first[name], second[name]))
  );
}

/** A later pair with the same key wins. */
export function arrayToObject<Value>(pairs: readonly { key: string; value: Value }[]): Record<string, Value> {
  return Object.fromEntries(pairs.map(({ key, value }) => [key, value]));
}

/** The value of a JSON text; `undefined` when there is no text or it is not JSON. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export const isString = (value: unknown): value is string => typeof value === 'string';

export const getKeyValue = <Fields, Key extends keyof Fields>(record: Fields, key: Key) => record[key];

/** Maps each key to its row. Of several rows with the same key, the first counts. */
export function firstByKey<Row, Key>(rows: readonly Row[], keyOf: (row: Row) => Key): ReadonlyMap<Key, Row> {
  return new Map([...rows].reverse().map((row) => [keyOf(row), row]));
}

/**
 * Merges the rows that have the same value under `key`; the fields of later rows win. The rows whose value is a whole
 * number come first, in ascending order.
 */
export function mergeByKey<Row extends object>(rows: readonly Row[], key: keyof Row): Row[] {
  const merged: Record<string, Row> = Object.create(null);
  for (const row of rows) merged[String(row[key])] = { ...merged[String(row[key])], ...row };
  return Object.values(merged);
}
