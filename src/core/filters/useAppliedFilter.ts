import { useStateAbout } from '../useStateAbout';
import type { FilterOptions } from './filterOptions';
import { withChoicesButMoney } from './selections';

interface AppliedFilterOptions<Options> {
  /** What the choices are about, such as the country, as plain data. When it changes, the filter starts afresh. */
  subject: unknown;
  /** The language and the currency. When they change, the filter keeps all its choices except amounts of money. */
  notation: readonly unknown[];
  /**
   * Returns the filter with its default choices. `last` is the filter that the user has applied: its choices may decide
   * which fields the new one has.
   */
  build: (last?: Options) => Options;
}

/** A screen's applied filter, and the function that applies another. */
export function useAppliedFilter<Options extends FilterOptions>({
  subject,
  notation,
  build,
}: AppliedFilterOptions<Options>): [Options, (filter: Options) => void] {
  const writtenIn = notation.join();
  const [applied, setApplied] = useStateAbout<{ filter: Options; writtenIn: string } | null>(subject, () => null);
  const setFilter = (filter: Options) => setApplied({ filter, writtenIn });

  if (!applied) return [build(), setFilter];
  if (applied.writtenIn === writtenIn) return [applied.filter, setFilter];
  return [withChoicesButMoney(build(applied.filter), applied.filter), setFilter];
}
