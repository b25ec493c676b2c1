export interface TableHeader {
  label: string;
  /** The type of the column's values. Without it, they are numbers. */
  type?: 'string' | 'date' | 'number';
}

/**
 * The text of a cell. A missing value is "-", a date is written as the service sends it, and a link to a place is the
 * place's name, "||" and its id. For a formatted number, also give its `value`, because "2,5" and "1.250" mean
 * different numbers in different languages.
 */
export type TableCell = string | { text: string; value: number };
export type TableRow = readonly TableCell[];
export type SortDirection = 'asc' | 'desc';

const MISSING = '-';
const LINK_MARK = '||';
const collator = new Intl.Collator();

export function textOf(cell: TableCell | undefined): string {
  const text = typeof cell === 'object' ? cell.text : cell;
  return !text || text.includes('null') ? MISSING : text;
}

export function splitLink(text: string): { name: string; id?: string } {
  const [name = '', id] = text.split(LINK_MARK);
  return { name, id };
}

export function isServiceTime(text: string): boolean {
  return /^[^T]*\dT/.test(text) && !Number.isNaN(Date.parse(text));
}

/**
 * Reads a number. Commas and points group its digits. Only a single point with at most two characters after it marks
 * decimals: "1.250" is 1250, but "1.25" is one and a quarter.
 */
export function getNumericValue(text: string): number {
  const plain = text.replaceAll(',', '');
  const hasDecimals = /^[^.]*\.[^.]{0,2}$/.test(plain);
  return Number(/-?(\d+\.?\d*|\.\d+)/.exec(hasDecimals ? plain : plain.replaceAll('.', ''))?.[0]);
}

function compareNumbers(x: number, y: number): number {
  return Number.isNaN(x) || Number.isNaN(y) ? Number(Number.isNaN(x)) - Number(Number.isNaN(y)) : x - y;
}

const numberOf = (cell: TableCell | undefined) =>
  typeof cell === 'object' ? cell.value : getNumericValue(textOf(cell));

/** Compares two rows by a column. Missing values come last in both directions. */
export function createComparer(column: number, type: TableHeader['type'], isAscending: boolean) {
  const sign = isAscending ? 1 : -1;

  return (a: TableRow, b: TableRow): number => {
    const [x, y] = [textOf(a[column]), textOf(b[column])];
    if (x === MISSING || y === MISSING) return Number(x === MISSING) - Number(y === MISSING);
    if (type === 'string') return sign * collator.compare(splitLink(x).name, splitLink(y).name);
    if (type === 'date') return sign * compareNumbers(Date.parse(x), Date.parse(y));
    return sign * compareNumbers(numberOf(a[column]), numberOf(b[column]));
  };
}
