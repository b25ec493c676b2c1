import type { PropertyIconName } from '@/core/icons';
import type { SelectOption } from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import type { LanguageFile, TextKey } from '@/locales';

export interface ImmovableDataRow {
  label: string;
  icon: PropertyIconName;
  /** For a multiple choice, the options that were chosen. Empty when the property lacks the field. */
  value: string | number | SelectOption[] | null | undefined;
}

type Reader = (property: PropertyRecord, t: LanguageFile) => ImmovableDataRow['value'];
type Options = (t: LanguageFile, country?: number) => SelectOption[];
type FieldOf<Value> = {
  [Field in keyof PropertyRecord]-?: PropertyRecord[Field] extends Value | null | undefined ? Field : never;
}[keyof PropertyRecord];
type PlainField = FieldOf<number | string>;

/** If `value` is a field's name, that field's value is shown as it is. `unit` follows the label. */
export type Row = [label: TextKey, value: PlainField | Reader, icon: PropertyIconName, unit?: string];

export const AREA = '(m²)';
export const LENGTH = '(m)';

/** The name of a single choice. Its code may be stored as a text. */
export const one =
  (field: PlainField, options: Options): Reader =>
  (property, t) =>
    options(t, property.CountryId ?? undefined).find(({ value }) => String(value) === String(property[field]))?.label;

export const many =
  (field: FieldOf<number[]>, options: Options): Reader =>
  (property, t) =>
    options(t, property.CountryId ?? undefined).filter(({ value }) =>
      property[field]?.some((code) => Number(code) === value),
    );

export const orZero =
  (field: PlainField): Reader =>
  (property) =>
    property[field] ?? 0;

export const when = (condition: unknown, ...rows: Row[]): Row[] => (condition ? rows : []);

export function readRows(rows: readonly Row[], property: PropertyRecord, t: LanguageFile): ImmovableDataRow[] {
  return rows.map(([label, value, icon, unit]) => ({
    label: unit ? `${t.locale[label]} ${unit}` : t.locale[label],
    value: typeof value === 'string' ? property[value] : value(property, t),
    icon,
  }));
}
