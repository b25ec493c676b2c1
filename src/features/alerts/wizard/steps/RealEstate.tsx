import { StepPage } from '@/components';
import { useLanguageContext } from '@/contexts';
import { alertLandscapeList, alertPossibilitiesList, alertYearList, tablesOfKind } from '../../options';
import { type StepProps, wizardTexts } from '../modes';
import { MultipleChoice, SingleChoice } from './Choices';

export function RealEstate({ mode, draft, countryId, onChange }: StepProps) {
  const { t } = useLanguageContext();
  const tables = tablesOfKind(draft.kind);

  return (
    <StepPage>
      <SingleChoice
        title={t.locale.alarm_category}
        options={tables?.categories(t) ?? []}
        value={draft.category}
        onChange={(category) => onChange({ ...draft, category })}
      />
      {tables?.rooms && (
        <>
          <SingleChoice
            title={t.locale.alarm_section}
            options={tables.rooms(t, countryId)}
            value={draft.rooms}
            onChange={(rooms) => onChange({ ...draft, rooms })}
          />
          <SingleChoice
            title={t.locale.alarm_age}
            options={alertYearList(t)}
            value={draft.age}
            onChange={(age) => onChange({ ...draft, age })}
          />
        </>
      )}
      <MultipleChoice
        title={t.locale[wizardTexts[mode].views]}
        options={alertLandscapeList(t)}
        value={draft.views}
        onChange={(views) => onChange({ ...draft, views })}
      />
      <MultipleChoice
        title={t.locale[wizardTexts[mode].facilities]}
        options={alertPossibilitiesList(t)}
        value={draft.facilities}
        onChange={(facilities) => onChange({ ...draft, facilities })}
      />
    </StepPage>
  );
}
