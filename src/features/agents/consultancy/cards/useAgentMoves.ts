import { useConfirm } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { type ConsultancyRequestRecord, consultancyIdOf } from '@/core/records/consultancy';
import { fillPlaceholders } from '@/locales';
import { answerAssignment, markAuthorized, markContacted } from '../api';
import { useRequestChange } from '../useRequestChange';
import { type AgentMove, agentMoves } from './agentSide';
import type { CardButton } from './cardButtons';

interface Change {
  title: string;
  question: string;
  send: () => Promise<boolean>;
  logLine: string;
  success?: string;
  failure: string;
  /** If the service refuses the change without an error, the user gets no message. */
  ignoresRefusal?: boolean;
}

/** The buttons that take a request further. Closing it needs a form, which `onClose` opens. */
export function useAgentMoves(request: ConsultancyRequestRecord, onClose: () => void): CardButton[] {
  const { locale } = useLanguageContext().t;
  const { user, fingerPrint } = useUserContext();
  const confirm = useConfirm();
  const id = consultancyIdOf(request);
  const { isBusy, send } = useRequestChange(id);

  const confirmed = (change: Change) => async () => {
    if (!(await confirm(change.title, change.question, locale.yes, 'default'))) return;
    const outcome = await send(change.send, change.logLine);
    if (!outcome) return;
    if (outcome.isDone && outcome.answer) showMessage({ message: change.success, type: 'success' });
    else if (!outcome.isDone || !change.ignoresRefusal) showMessage({ message: change.failure, type: 'danger' });
  };

  const answer = (accepts: boolean) =>
    confirmed({
      title: locale.confirm_action,
      question: fillPlaceholders(locale.confirm_action_message, {
        actionText: accepts ? locale.accept_this_consultancy : locale.reject_this_consultancy,
      }),
      send: () => answerAssignment(id, accepts, user, fingerPrint),
      logLine: 'Error handling consultancy action:',
      success: accepts ? locale.consultancy_accepted : locale.consultancy_rejected,
      failure: locale.consultancy_action_error,
      ignoresRefusal: true,
    });

  const contacted = confirmed({
    title: locale.confirm_contacted,
    question: locale.confirm_contacted_message,
    send: () => markContacted(id),
    logLine: 'Error setting status to contacted:',
    failure: locale.consultancy_contact_error,
  });

  const authorized = confirmed({
    title: locale.confirm_authority,
    question: locale.confirm_authority_message,
    send: () => markAuthorized(id),
    logLine: 'Error setting status to sales authority acquired:',
    failure: locale.consultancy_authority_error,
  });

  const buttons: Record<AgentMove, CardButton> = {
    accept: { label: locale.accept, icon: 'check', color: 'green', onPress: answer(true) },
    reject: { label: locale.reject, icon: 'close', color: 'red', onPress: answer(false) },
    contacted: { label: locale.contacted, icon: 'check', color: 'tavorinBlue', onPress: contacted },
    authorized: { label: locale.authorized, icon: 'check', color: 'tavorinBlue', onPress: authorized },
    terminate: { label: locale.terminate, icon: 'close', color: 'red', onPress: onClose },
    complete: { label: locale.complete, icon: 'check-circle', color: 'tavorinBlue', onPress: onClose },
  };
  return agentMoves(request).map((move) => ({ ...buttons[move], disabled: isBusy }));
}
