import type { SelectOption } from '@/core/options';
import type { ComplexSearchAnswer } from '@/core/records/homesAtPoint';
import type { HousingFields } from '@/core/records/property';
import type { LanguageFile } from '@/locales';

type Site = SelectOption<number>;

/** The value of the option "Enter Name Manually". The value of a complex is its id. */
export const MANUAL_ENTRY = -1;
/** The value of a name that the user has typed. */
export const TYPED_NAME = 0;

export const manualEntry = (t: LanguageFile): Site => ({
  label: `-- ${t.locale.custom_complex_name} --`,
  value: MANUAL_ENTRY,
});

/**
 * The complexes that a search has found. If the answer has only one row, that row stands for the homes outside any
 * complex.
 */
export function complexesOf(answer: ComplexSearchAnswer | null | undefined): Site[] {
  const total = answer?.Total ?? 0;
  const rows = total > 1 ? (answer?.Data ?? []) : [];
  const hasEmptyRow = rows.some(({ ComplexId, SiteName }) => typeof ComplexId !== 'number' && !SiteName);

  return (hasEmptyRow ? rows.slice(1, total) : rows).flatMap(({ ComplexId, SiteName }) =>
    typeof ComplexId === 'number' && SiteName ? { label: SiteName, value: ComplexId } : [],
  );
}

export function isComplex(site: Site | undefined): boolean {
  if (!site || site.value === MANUAL_ENTRY) return false;
  return site.value !== TYPED_NAME || site.label !== '';
}

export function complexFields(site: Site | undefined): Pick<HousingFields, 'ComplexId' | 'ComplexName'> {
  if (!site) return {};
  if (site.value === MANUAL_ENTRY) return { ComplexId: null };
  return { ComplexId: site.value === TYPED_NAME ? null : site.value, ComplexName: site.label };
}
