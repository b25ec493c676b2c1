import type { TextKey } from '@/locales';
import type { AlertDraft } from './draft';

/** The texts in which adding and editing differ. */
export const wizardTexts = {
  add: {
    title: 'alarm_new',
    finish: 'alarm_complete',
    publisher: 'comparable_table_owner',
    views: 'step3_view_label_commercial',
    facilities: 'layout_location',
  },
  edit: {
    title: 'edit_alarm',
    finish: 'save',
    publisher: 'alarm_owner',
    views: 'step3_view_label',
    facilities: 'step3_poss_label',
  },
} as const satisfies Record<string, Record<string, TextKey>>;

export type WizardMode = keyof typeof wizardTexts;

export interface StepProps {
  mode: WizardMode;
  draft: AlertDraft;
  onChange: (draft: AlertDraft) => void;
  /** The country in which the alert's place lies. */
  countryId: number | undefined;
  area: AreaProps;
}

export interface AreaProps {
  /** The polygon that the edited alert was saved with. */
  savedPolygon?: string;
  /** The polygon that has been confirmed in the wizard. */
  polygon: string | undefined;
  onConfirm: (polygon: string | undefined) => void;
}
