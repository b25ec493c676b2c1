import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Layout, WizardFooter, WizardSteps } from '@/components';
import { useLanguageContext, useMapContext, useMapReader, useSignInGuard } from '@/contexts';
import { showMessage } from '@/core/messages';
import { goBack } from '@/core/navigation';
import type { TextKey } from '@/locales';
import { type StepProps, wizardTexts } from './modes';
import { regionComplaint } from './region';
import { Complete } from './steps/Complete';
import { Intervals } from './steps/Intervals';
import { Location } from './steps/Location';
import { RealEstate } from './steps/RealEstate';
import { Status } from './steps/Status';

interface AlertStepDescriptor {
  label: TextKey;
  content: ComponentType<StepProps>;
}

const alertStepList: AlertStepDescriptor[] = [
  { label: 'alarm_choose_region', content: Location },
  { label: 'alarm_status', content: Status },
  { label: 'alarm_realestate', content: RealEstate },
  { label: 'alarm_parameters', content: Intervals },
  { label: 'alarm_complete', content: Complete },
];

interface AlertWizardProps extends StepProps {
  /** The level of the alert's region. */
  level: number | null | undefined;
  isBusy: boolean;
  /** Stands in place of the step, and the wizard cannot go on while it does. */
  cover?: ReactNode;
  /** The user's other alerts, whose names the last step refuses. */
  takenNames?: readonly string[];
  onFinish: () => void;
}

/** The five steps in which an alert is added or edited. */
export function AlertWizard({ level, isBusy, cover, takenNames, onFinish, ...stepProps }: AlertWizardProps) {
  const { mode, draft } = stepProps;
  const { t } = useLanguageContext();
  const readMap = useMapReader();
  const [step, setStep] = useState(1);

  useSignInGuard();
  useOwnPolygon(mode === 'edit');

  const Step = alertStepList[step - 1]?.content;
  const isLastStep = step === alertStepList.length;
  const isNameRefused = isLastStep && Boolean(takenNames?.includes(draft.name));
  const isNameMissing = isLastStep && draft.name.trim() === '';

  const sayNameIsTaken = useEffectEvent(() =>
    showMessage({ message: t.locale.already_available_alarm, type: 'default' }),
  );
  useEffect(() => {
    if (isNameRefused) sayNameIsTaken();
  }, [isNameRefused, draft.name]);

  function onIncreaseStep() {
    const complaint = regionComplaint(level, readMap());
    if (complaint) showMessage({ message: t.locale[complaint], type: 'warning' });
    else if (isLastStep) onFinish();
    else setStep(step + 1);
  }

  return (
    <Layout header={{ left: 'back', title: t.locale[wizardTexts[mode].title] }}>
      <WizardSteps items={alertStepList.map(({ label }) => ({ label: t.locale[label] }))} active={step} />
      {cover ?? (Step && <Step {...stepProps} />)}
      <WizardFooter
        nextLabel={t.locale.next}
        finish={{ label: t.locale[wizardTexts[mode].finish] }}
        isLastStep={isLastStep}
        isLoading={isBusy}
        disable={isNameMissing || isNameRefused || Boolean(cover)}
        onDecreaseStep={() => (step === 1 ? goBack() : setStep(step - 1))}
        onIncreaseStep={onIncreaseStep}
      />
    </Layout>
  );
}

/**
 * The map's polygon is shared, so the alert's goes however the wizard closes. An edit also starts without one:
 * a polygon left from an analysis would be saved as the alert's new region.
 */
function useOwnPolygon(startsClear: boolean) {
  const { setPolygonWKT, setIsPolygonQueryInProgress, setIsPolygonDrawingMode } = useMapContext();

  useEffect(() => {
    function clear() {
      setPolygonWKT(undefined);
      setIsPolygonQueryInProgress(false);
      setIsPolygonDrawingMode(false);
    }
    if (startsClear) clear();
    return clear;
  }, [startsClear, setPolygonWKT, setIsPolygonQueryInProgress, setIsPolygonDrawingMode]);
}
