import { useState } from 'react';
import { Layout, StepPage, WizardSteps } from '@/components';
import { useLanguageContext, useMapContext, useModalManagerContext, useSignInGuard, useUserContext } from '@/contexts';
import { getLocaleForLanguage } from '@/core/format';
import { showMessage } from '@/core/messages';
import { goBack } from '@/core/navigation';
import { type Form, useValues } from '../form';
import { HelpProvider } from '../help/HelpProvider';
import { Calculating } from '../queue/Calculating';
import { ContactSection, useSelectedContacts } from './ContactSection';
import type { WizardDefinition } from './definition';
import { Footer } from './Footer';
import { Location } from './Location';
import { newPropertyFields } from './newProperty';
import { useNewValuation } from './useNewValuation';
import { useBackLock, useStepEvent } from './useWizardScreen';

interface WizardProps<Values> {
  definition: WizardDefinition<Values>;
  form: Form<Values>;
  /** The contact that the valuation was started for. */
  contactId: number | undefined;
  /** A look-up of the kind's own, which holds the footer and the ways back. */
  isLoading?: boolean;
}

/** The screen of a new valuation: the location, the steps of the property's kind, and the wait for the value. */
export function Wizard<Values extends object>({ definition, form, contactId, isLoading = false }: WizardProps<Values>) {
  const { kind, LocationFields } = definition;
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const { point, name, address } = useMapContext();
  const { showInfoBox } = useModalManagerContext();
  const { isWaiting, isLocked, onValuation } = useNewValuation();
  const contacts = useSelectedContacts(contactId);
  const [step, setStep] = useState(1);
  const [describedPlace, setDescribedPlace] = useState<string>();

  const coordinate = point?.coordinate;
  const place = [coordinate?.latitude, coordinate?.longitude].join();
  // Another wizard, opened from a chosen contact say, moves the same map away from what these steps describe.
  if (step > 1 && place !== describedPlace) setStep(1);

  useSignInGuard();
  useStepEvent(kind, step);
  useBackLock(isLoading || isLocked);

  const pages = definition.steps(useValues(form));
  const labels = [t.locale.valuation_steps_address, ...pages.map(({ label }) => t.locale[label])];
  const Page = pages[step - 2]?.content;
  const isLastStep = step === labels.length;
  const title = t.locale['Değerini Öğren'];

  function onIncreaseStep() {
    if (!coordinate) return showMessage({ message: t.locale.first_select_location, type: 'warning' });
    setDescribedPlace(place);
    if (!isLastStep) return setStep(step + 1);

    const creatorId = user?.information.id.value;
    const contactIds = contacts.selectedContacts.map(({ Id }) => Id);
    const common = newPropertyFields({ name, address, coordinate, creatorId, contactIds });
    onValuation(definition.toPropertyRecord(form.get(), { common, locale: getLocaleForLanguage(language) }));
  }

  if (isWaiting) {
    return (
      <Layout header={{ left: isLocked ? undefined : 'back', title }} bottomEdge>
        <Calculating />
      </Layout>
    );
  }

  return (
    <Layout header={{ left: 'back', title }}>
      <WizardSteps items={labels.map((label) => ({ label }))} active={step} />
      <HelpProvider kind={kind} showInfoBox={showInfoBox}>
        {Page ? (
          <StepPage key={step}>
            <Page form={form} />
            {isLastStep && <ContactSection {...contacts} />}
          </StepPage>
        ) : (
          <Location form={form}>{LocationFields && <LocationFields form={form} />}</Location>
        )}
      </HelpProvider>
      <Footer
        validity={form.validity}
        isLastStep={isLastStep}
        isLoading={isLoading}
        onDecreaseStep={() => (step === 1 ? goBack() : setStep(step - 1))}
        onIncreaseStep={onIncreaseStep}
      />
    </Layout>
  );
}
