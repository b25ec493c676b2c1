import { WizardFooter, type WizardFooterProps } from '@/components';
import { useLanguageContext, useStore } from '@/contexts';
import type { Validity } from '../form';
import { MissingFieldsBanner } from './MissingFieldsBanner';

interface FooterProps extends Pick<WizardFooterProps, 'isLastStep' | 'onDecreaseStep' | 'onIncreaseStep'> {
  validity: Validity;
}

export function Footer({ validity, ...props }: FooterProps) {
  const { t } = useLanguageContext();
  const { refusals, awaited } = useStore(validity);

  return (
    <WizardFooter
      {...props}
      isLoading={false}
      nextLabel={t.locale.val_step1_next}
      finish={{ label: t.locale.step4_button_calculation, icon: 'spark' }}
      disable={refusals > 0 || awaited > 0}
      banner={refusals > 0 && <MissingFieldsBanner count={refusals} />}
    />
  );
}
