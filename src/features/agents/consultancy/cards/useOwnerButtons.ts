import { useConfirm } from '@/components';
import { useConsultancyRequestsContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { currentScreenName, navigate } from '@/core/navigation';
import type { AgentRecord } from '@/core/records/agent';
import { type ConsultancyId, type ConsultancyRequestRecord, consultancyIdOf } from '@/core/records/consultancy';
import { useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { system } from '@/platform/system';
import { RatingStep } from '../../rating/rating';
import { cancelRequest, hideRequest } from '../api';
import { useRequestChange } from '../useRequestChange';
import { type CardButton, useContactButtons } from './cardButtons';
import { type OwnerAction, ownerActions } from './ownerSide';

/** The wait before the rating wizard opens over the agent's page, so that the page has finished opening. */
const WIZARD_DELAY_MS = 1000;

/**
 * Opens the agent's page and then, unless the user has left that page, the rating wizard. Returns whether the wizard
 * opened.
 */
async function openRating(agent: AgentRecord, id: ConsultancyId | undefined): Promise<boolean> {
  navigate('AgentDetail', { item: agent.Id });
  await new Promise((resolve) => setTimeout(resolve, WIZARD_DELAY_MS));
  if (currentScreenName() !== 'AgentDetail') return false;
  navigate('AgentDetailComment', { agent: { Results: [agent] }, id, step: RatingStep.Scores });
  return true;
}

export function useOwnerButtons(request: ConsultancyRequestRecord): CardButton[] {
  const { theme } = useThemeContext();
  const { locale } = useLanguageContext().t;
  const { fingerPrint } = useUserContext();
  const { markAsCancelled, fetchConsultancyRequests } = useConsultancyRequestsContext();
  const confirm = useConfirm();
  const id = consultancyIdOf(request);
  const cancelling = useRequestChange(id);
  const hiding = useWrite<ConsultancyId | undefined>('runsAlongside');
  const profile = request.agentInformation?.Results?.[0];
  const contactButtons = useContactButtons(profile?.PhoneNumber);

  async function cancel() {
    const note = await dialogs.prompt({
      title: locale.consultancy_closing,
      // On iOS the prompt shows no placeholder, so its message says what to type.
      message: system.isAndroid ? locale.consultancy_closing_reason_continue : locale.consultancy_closing_reason,
      placeholder: locale.consultancy_closing_reason,
      confirmText: locale.layout_exit,
      cancelText: locale.Cancel,
      isDestructive: true,
      userInterfaceStyle: theme,
    });
    if (note === null) return;

    if (id !== undefined) markAsCancelled(id);
    const outcome = await cancelling.send(
      () => cancelRequest(id, fingerPrint, note),
      'Error cancelling consultancy request:',
    );
    if (!outcome || (outcome.isDone && outcome.answer)) return;
    dialogs.alert(locale.consultancy_cant_close, locale.consultancy_please_contact, undefined, {
      userInterfaceStyle: theme,
    });
  }

  async function rate() {
    const Id = request.agent?.userId;
    if (!Id) return;
    if (
      !(await confirm(locale.consultancy_evaluate, locale.consultancy_evaluate_text, locale.p_remove_card3, 'default'))
    )
      return;

    // Hiding a request cannot be undone, so hide it only once the rating wizard has opened.
    if (!(await openRating({ ...profile, Id }, id))) return;
    const outcome = await hiding.run(() => hideRequest(id, fingerPrint), {
      name: id,
      logLine: 'Error setting consultancy unvisible:',
    });
    if (outcome?.isDone) void fetchConsultancyRequests();
  }

  const buttons: Record<OwnerAction, CardButton> = {
    ...contactButtons,
    rate: {
      label: locale.consultancy_evaluate,
      icon: 'check',
      color: 'tavorinBlue',
      disabled: cancelling.isBusy || hiding.isRunning(id),
      onPress: rate,
    },
    cancel: {
      label: locale.layout_exit,
      icon: 'close',
      color: 'red',
      disabled: !request.cancellationStatus || cancelling.isBusy,
      onPress: cancel,
    },
  };
  return ownerActions(request).map((action) => buttons[action]);
}
