import { useLanguageContext, useModalManagerContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { callNumber } from '@/core/links';
import type { ColorName } from '@/core/theme/palette';

export interface CardButton {
  label: string;
  icon: IconName;
  color: ColorName;
  disabled?: boolean;
  onPress: () => void;
}

/** The two buttons that are on both the owner's and the agent's card. `phone` is the other party's number. */
export function useContactButtons(phone: string | null | undefined): Record<'call' | 'support', CardButton> {
  const { t } = useLanguageContext();
  const { showSupport } = useModalManagerContext();

  return {
    call: { label: t.locale.call, icon: 'phone', color: 'green', onPress: () => callNumber(phone ?? '', t) },
    support: {
      label: t.locale.support,
      icon: 'assist',
      color: 'tavorinBlue',
      onPress: () => showSupport('consultancy'),
    },
  };
}
