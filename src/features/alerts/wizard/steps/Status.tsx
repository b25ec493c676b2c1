import { StepPage } from '@/components';
import { useLanguageContext } from '@/contexts';
import { alertPublisherList, alertStatusList, alertTypeList } from '../../options';
import { offeredKinds, withKind, withType } from '../draft';
import { type StepProps, wizardTexts } from '../modes';
import { SingleChoice } from './Choices';

export function Status({ mode, draft, onChange }: StepProps) {
  const { t } = useLanguageContext();

  return (
    <StepPage>
      <SingleChoice
        title={t.locale.layout_valuation_bb_list2}
        options={alertTypeList(t)}
        value={draft.type}
        onChange={(type) => onChange(withType(draft, type))}
      />
      <SingleChoice
        title={t.locale.value_filter_property}
        options={offeredKinds(t, draft.type)}
        value={draft.kind}
        onChange={(kind) => onChange(withKind(draft, kind))}
      />
      <SingleChoice
        title={t.locale[wizardTexts[mode].publisher]}
        options={alertPublisherList(t)}
        value={draft.publisher}
        onChange={(publisher) => onChange({ ...draft, publisher })}
      />
      <SingleChoice
        title={t.locale.alarm_active}
        options={alertStatusList(t)}
        value={draft.status}
        onChange={(status) => onChange({ ...draft, status })}
      />
    </StepPage>
  );
}
