import { type LanguageFile, lookupText } from '@/locales';
import type { IconName } from '../icons';
import type { DemographyField, DemographyRecord, OriginsRecord } from '../records/demography';
import type { ElectionRecord } from '../records/election';

/** One summary card. A `Value` of 0 hides it. The cards `fellow` and `election` get 0 if there is no `Name` to show. */
export interface DemographySummaryItem {
  Head: string;
  Name?: string;
  /** In percent. */
  Value: number;
  Icon: IconName;
}

type Missing = null | undefined;

const percent = (part: number, whole: number) => (whole ? Math.round((part * 100) / whole) : 0);

/** The six cards that sum up who lives in a place. */
export function demographySummaryObject(
  demography: DemographyRecord | Missing,
  origins: OriginsRecord | Missing,
  t: LanguageFile,
  election?: Pick<ElectionRecord, 'Title' | 'Secenekler'> | Missing,
) {
  const figure = (name: DemographyField) => demography?.Demography?.[name] ?? 0;
  const fellows = origins?.FellowCountryman ?? [];
  // Groups of residents by the city they come from. The first and largest is from the place itself, so show the second.
  const fellow = fellows[1];
  const fellowCount = fellows.reduce((sum, { CountOf }) => sum + (CountOf ?? 0), 0);
  const winner = election?.Secenekler?.[0];

  const summary: Record<
    'youngRate' | 'marriageRate' | 'eduRate' | 'femaleMaleRatio' | 'fellow' | 'election',
    DemographySummaryItem
  > = {
    youngRate: {
      Head: t.locale['GENÇ NÜFUS ORANI'],
      Value: percent(figure('PopulationYoung'), figure('PopulationTotal')),
      Icon: 'teen',
    },
    marriageRate: {
      Head: t.locale['EVLİ ORANI'],
      Value: percent(figure('Married'), figure('PopulationTotal')),
      Icon: 'married',
    },
    eduRate: {
      Head: t.locale['YÜKSEK ÖĞRENİM ORANI'],
      Value: figure('EduLicenseDegreeRatio') + figure('EduDoctorateRatio') + figure('EduGraduateRatio'),
      Icon: 'university',
    },
    femaleMaleRatio: { Head: t.locale['KADIN ORANI'], Value: figure('PopulationFemaleRatio'), Icon: 'family' },
    fellow: {
      Head: t.locale.demographics_pill6,
      Name: fellow?.CitizenCity ?? undefined,
      Value: fellow?.CitizenCity ? percent(fellow.CountOf ?? 0, fellowCount) : 0,
      Icon: 'turkiye',
    },
    election: {
      Head: lookupText(t, election?.Title ?? ''),
      Name: winner?.Secenek ?? undefined,
      Value: winner?.Secenek ? Math.round(winner.Oran ?? 0) : 0,
      Icon: 'elections',
    },
  };
  return summary;
}
