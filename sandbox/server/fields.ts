import { refuse } from './refusal';

/** What a careless caller's template string leaves of a missing value. */
const LEAKED_VALUE = /^(undefined|null|NaN|\[object Object\])$/;

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Strict reading of a query or a body: a field that is missing or of the wrong kind is refused with a 400. */
export class Fields {
  private constructor(
    /** Everything as it was sent. */
    readonly raw: unknown,
    private readonly source: 'query' | 'body',
  ) {}

  /** Like the service, ignores the letter case of query keys. */
  static ofQuery(query: Record<string, string>): Fields {
    return new Fields(query, 'query');
  }

  static ofBody(body: unknown): Fields {
    return new Fields(body, 'body');
  }

  has(name: string): boolean {
    return this.value(name) !== undefined;
  }

  require(...names: string[]): this {
    for (const name of names) if (!this.has(name)) this.refuse(name, 'is required');
    return this;
  }

  /** The whole record as its wire type, once the named fields are known to be there. */
  as<Wire>(...required: (keyof Wire & string)[]): Wire {
    if (!isRecord(this.raw)) refuse(400, `The ${this.source} must be a record.`);
    return this.require(...required).raw as Wire;
  }

  text(name: string): string {
    return this.optionalText(name) ?? this.refuse(name, 'is required');
  }

  optionalText(name: string): string | undefined {
    const value = this.value(name);
    return value === undefined || typeof value === 'string' ? value : this.refuse(name, 'must be a text');
  }

  number(name: string): number {
    return this.optionalNumber(name) ?? this.refuse(name, 'is required');
  }

  /** Numeric texts count: the service converts them too. */
  optionalNumber(name: string): number | undefined {
    const value = this.value(name);
    if (value === undefined) return undefined;
    const number = typeof value === 'string' ? Number(value) : value;
    return typeof number === 'number' && Number.isFinite(number) ? number : this.refuse(name, 'must be a number');
  }

  flag(name: string): boolean {
    return this.optionalFlag(name) ?? this.refuse(name, 'is required');
  }

  optionalFlag(name: string): boolean | undefined {
    const value = this.value(name);
    if (value === undefined || typeof value === 'boolean') return value;
    return value === 'true' || value === 'false' ? value === 'true' : this.refuse(name, 'must be true or false');
  }

  /** A list in a body, or "1,2,3" in a query. Absent gives an empty list. */
  numbers(name: string): number[] {
    const value = this.value(name) ?? [];
    const items = typeof value === 'string' ? value.split(',').map(Number) : value;
    return Array.isArray(items) && items.every(Number.isFinite) ? items : this.refuse(name, 'must list numbers');
  }

  record(name: string): Fields {
    const value = this.value(name);
    return isRecord(value) ? Fields.ofBody(value) : this.refuse(name, 'must be a record');
  }

  /** The records of the named list; without a name, of a body that is itself a list. */
  records(name?: string): Fields[] {
    const value = name === undefined ? this.raw : this.value(name);
    return Array.isArray(value) ? value.map(Fields.ofBody) : this.refuse(name ?? 'root', 'must be a list');
  }

  /** `null` and the empty text count as absent. */
  private value(name: string): unknown {
    if (!isRecord(this.raw)) return undefined;
    if (this.source === 'body') return this.raw[name] === '' ? undefined : (this.raw[name] ?? undefined);

    const value = Object.entries(this.raw).find(([key]) => key.toLowerCase() === name.toLowerCase())?.[1];
    if (typeof value === 'string' && LEAKED_VALUE.test(value)) this.refuse(name, `holds "${value}"`);
    return value === '' ? undefined : value;
  }

  private refuse(name: string, complaint: string): never {
    return refuse(400, `The ${this.source} field ${name} ${complaint}.`);
  }
}
