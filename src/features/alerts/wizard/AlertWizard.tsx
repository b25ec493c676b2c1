import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Layout, WizardFooter, WizardSteps } from '@/components';
import { useIsPlaceAwaited, useLanguageContext, useMapContext, useMapNavigation, useMapReader } from '@/contexts';
import { showMessage } from '@/core/messages';
import { goBack } from '@/core/navigation';
import { useFirstWait } from '@/core/requests';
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

interface AlertWizardProps extends Omit<StepProps, 'area'> {
  /** The level of the alert's region. */
  level: number | null | undefined;
  savedPolygon?: string;
  /** The alert's point, while the outside geocoder still has to name it. */
  unnamedPoint?: string;
  /** Called when the user leaves the first step, with the polygon that was drawn there, if any. */
  onLocate: (polygon: string | undefined) => void;
  isBusy: boolean;
  /** Shown in place of the step. While it is there, the wizard cannot go on. */
  cover?: ReactNode;
  /** The names of the user's other alerts. The last step refuses them. */
  takenNames?: readonly string[];
  onFinish: () => void;
}

/** The five steps in which an alert is added or edited. */
export function AlertWizard(props: AlertWizardProps) {
  const { mode, draft, onChange, countryId, level, savedPolygon, unnamedPoint } = props;
  const { isBusy, cover, takenNames, onLocate, onFinish } = props;
  const { t } = useLanguageContext();
  const readMap = useMapReader();
  const [step, setStep] = useState(1);
  const { endDrawing } = useMapContext();
  const { showAgain } = useMapNavigation();
  const isPlaceAwaited = useIsPlaceAwaited() && step === 1;
  // A polygon that was drawn for the analysis is offered for a new alert.
  const [polygon, setPolygon] = useState(() => (mode === 'add' ? readMap().polygonWKT : undefined));
  /** The map as it was when the user left the first step. Other screens may move it meanwhile. */
  const [chosenMap, setChosenMap] = useState(readMap);

  // An edit starts without the polygon that an analysis may have left on the shared map.
  useEffect(() => {
    if (mode === 'edit') endDrawing();
  }, [mode, endDrawing]);

  const Step = alertStepList[step - 1]?.content;
  const isLastStep = step === alertStepList.length;
  const isAwaitingAddress = useFirstWait(isLastStep ? unnamedPoint : undefined, true);
  const isNameRefused = isLastStep && Boolean(takenNames?.includes(draft.name));
  const isNameMissing = isLastStep && draft.name.trim() === '';

  const sayNameIsTaken = useEffectEvent(() =>
    showMessage({ message: t.locale.already_available_alarm, type: 'default' }),
  );
  useEffect(() => {
    if (isNameRefused) sayNameIsTaken();
  }, [isNameRefused, draft.name]);

  function leaveFirstStep() {
    const map = readMap();
    // The map ends its drawing mode when it moves to another place, and the polygon no longer shows.
    const drawn = map.isPolygonDrawingMode ? polygon : undefined;
    const complaint = regionComplaint(level, { ...map, polygonWKT: drawn });
    if (complaint) return showMessage({ message: t.locale[complaint], type: 'warning' });
    setChosenMap(map);
    setPolygon(drawn);
    onLocate(drawn);
    setStep(2);
  }

  function onDecreaseStep() {
    if (step === 1) return goBack();
    if (step === 2) showAgain(chosenMap);
    setStep(step - 1);
  }

  function onIncreaseStep() {
    if (step === 1) leaveFirstStep();
    else if (isLastStep) onFinish();
    else setStep(step + 1);
  }

  return (
    <Layout header={{ left: 'back', leftLabel: t.locale.close, title: t.locale[wizardTexts[mode].title] }}>
      <WizardSteps items={alertStepList.map(({ label }) => ({ label: t.locale[label] }))} active={step} />
      {cover ??
        (Step && (
          <Step
            mode={mode}
            draft={draft}
            onChange={onChange}
            countryId={countryId}
            area={{ savedPolygon, polygon, onConfirm: setPolygon }}
          />
        ))}
      <WizardFooter
        nextLabel={t.locale.next}
        finish={{ label: t.locale[wizardTexts[mode].finish] }}
        isLastStep={isLastStep}
        isLoading={isBusy}
        disable={isNameMissing || isNameRefused || isPlaceAwaited || isAwaitingAddress || Boolean(cover)}
        onDecreaseStep={onDecreaseStep}
        onIncreaseStep={onIncreaseStep}
      />
    </Layout>
  );
}
