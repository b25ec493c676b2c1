import { addEventTools, placeParameters, userParameters } from '@/core/analytics';
import { kindOf } from '../widgets/widgetKinds';
import { type Asker, pointAddress } from './chatRequest';
import type { Exchange } from './conversation';

/** Tells analytics of an answer, of each of its cards, and of the question that led to it. */
export function reportAnswer({ question, answer, isFirstAnswer }: Exchange, { user, place }: Asker, promptTab: string) {
  const who = userParameters(user);
  const widgets = answer.widgets ?? [];

  if (isFirstAnswer) void addEventTools('ilvar_response', who);
  for (const { event } of widgets.map(kindOf)) if (event) void addEventTools(event, who);
  void addEventTools('ilvar_tab', {
    user_id: who.user_id,
    prompt_category: promptTab,
    prompt_name: question,
    ...placeParameters(place),
    address: pointAddress(place),
    widget: widgets.map(({ type }) => type).join(','),
  });
}
