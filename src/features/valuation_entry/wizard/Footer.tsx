import { WizardFooter, type WizardFooterProps } from '@/components';
import { useLanguageContext, useStore } from '@/contexts';
import type { Validity } from '../form';
import { MissingFieldsBanner } from './MissingFieldsBanner';

interface FooterProps
  extends Pick<WizardFooterProps, 'isLastStep' | 'isLoading' | 'onDecreaseStep' | 'onIncreaseStep'> {
  validity: Validity;
}

export function Footer({ validity, ...props }: FooterProps) {
  const { t } = useLanguageContext();
  const missing = useStore(validity).error.length;

  return (
    <WizardFooter
      {...props}
      nextLabel={t.locale.val_step1_next}
      finish={{ label: t.locale.step4_button_calculation, icon: 'spark' }}
      disable={missing > 0}
      banner={missing > 0 && <MissingFieldsBanner count={missing} />}
    />
  );
}
