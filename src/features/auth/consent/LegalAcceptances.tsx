import { CheckBox } from '@/components';
import { useLanguageContext } from '@/contexts';
import { type LegalPageName, useLegalPages } from './useLegalPages';

const PAGE_NAMES: readonly LegalPageName[] = ['dataNotice', 'terms', 'privacy'];

export type Acceptances = Partial<Record<LegalPageName, boolean>>;

export const hasAcceptedAll = (acceptances: Acceptances) => PAGE_NAMES.every((name) => acceptances[name]);

interface LegalAcceptancesProps {
  acceptances: Acceptances;
  onChange: (acceptances: Acceptances) => void;
  disabled?: boolean;
}

/** One required box for each legal text, with a link to it. */
export function LegalAcceptances({ acceptances, onChange, disabled }: LegalAcceptancesProps) {
  const { t } = useLanguageContext();
  const pages = useLegalPages();

  return PAGE_NAMES.map((name) => (
    <CheckBox
      key={name}
      isRequired
      disabled={disabled}
      labelExtra={pages[name].title}
      labelExtraFunc={pages[name].open}
      label={` ${t.locale.rg_understood}`}
      state={acceptances[name]}
      stateFunc={(isTicked) => onChange({ ...acceptances, [name]: isTicked })}
    />
  ));
}
