import { apartmentTypeList } from '@/core/options';
import type { CommonFeaturesAnswer } from '@/core/records/homesAtPoint';
import type { PropertyRecord } from '@/core/records/property';
import type { LanguageFile } from '@/locales';
import { knownCode, onlyCodes } from '../../form';

/** The stored apartment type stays chosen only if the place has such flats, or says nothing of any. */
export function preselectedApartmentType(stored: PropertyRecord, answer: CommonFeaturesAnswer | null, t: LanguageFile) {
  const all = apartmentTypeList(t, stored.CountryId);
  if (!answer) return knownCode(all, stored.ApartmentType) ?? all[0]?.value;

  const seen = answer.ApartmentTypes?.filter(({ Value }) => Value !== null && Value !== undefined) ?? [];
  const ofThePlace = onlyCodes(
    all,
    seen.flatMap(({ Id }) => Id ?? []),
  );
  return knownCode(ofThePlace.length > 0 ? ofThePlace : all, stored.ApartmentType);
}
