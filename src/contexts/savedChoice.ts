import { watchSignIn } from '@/core/http';

/** `save` returns whether the choice was saved. `Choose` returns true only if it is also still the latest choice. */
export type Choose<Choice> = (choice: Choice, save: () => Promise<boolean>) => Promise<boolean>;

/**
 * For a choice that shows at once and is then saved. If something else, such as a user record that came late, has
 * changed what is shown meanwhile, the choice shows again once it is saved. If the save fails, the last saved choice
 * comes back, unless the user has chosen again by then.
 */
export function createSavedChoice<Choice>(shown: () => Choice, show: (choice: Choice) => void): Choose<Choice> {
  const begin = () => ({ isSameSignIn: watchSignIn(), unanswered: 0, latest: 0, saved: shown(), chosen: shown() });
  let series: ReturnType<typeof begin> | undefined;

  return async (choice, save) => {
    if (!series?.unanswered || !series.isSameSignIn()) series = begin();
    const own = series;
    const turn = ++own.latest;
    own.unanswered++;
    own.chosen = choice;
    show(choice);
    const isSaved = await save();
    own.unanswered--;
    const isLatest = turn === own.latest && own.isSameSignIn();
    if (isSaved) own.saved = choice;
    else if (shown() !== own.chosen) own.saved = shown();
    if (isLatest) show(own.saved);
    return isSaved && isLatest;
  };
}
