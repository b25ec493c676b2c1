/*
 * Draws the place search: two rows of dropdowns, a search button and the earlier searches, all fed
 * by the one cascade that `useCitySearch` returns. The second row starts at depth 2, so both rows
 * read and change the same path of choices. A choice in the last dropdown starts the search
 * directly, while a shorter path is searched with the button.
 */
import { useLanguageContext } from '@/contexts';
import { lookupText } from '@/locales';
import { CascadeRow } from '../cascade/CascadeRow';
import { HistoryList } from '../history/HistoryList';
import { SearchFailure } from '../modal/SearchFailure';
import { StripButton, TabStrip } from '../modal/TabStrip';
import { pathOfItem } from './cityHistory';
import { useCitySearch } from './useCitySearch';

/** Finds a place by the names of its country, city, county and district. */
export function City() {
  const { t } = useLanguageContext();
  const { cascade, history, getCityOnSelect, handleHistorySelect } = useCitySearch();
  const { chosen } = cascade;

  // `onLastChoice` joins the new district to the first three choices itself, because `chosen`
  // still holds the path of this render. The cut to three also removes a district chosen earlier,
  // so the path never grows to five.
  return (
    <>
      <TabStrip
        action={
          <StripButton label={t.locale.search} disabled={chosen.length === 0} onPress={() => getCityOnSelect(chosen)} />
        }
      >
        <CascadeRow cascade={cascade} placeholders={[t.locale.AllCountries, t.locale.AllCities]} isClearable />
        <CascadeRow
          cascade={cascade}
          from={2}
          placeholders={[t.locale.County, t.locale.District]}
          isClearable
          onLastChoice={(district) => getCityOnSelect([...chosen.slice(0, 3), district])}
        />
      </TabStrip>
      {cascade.retry && <SearchFailure onRetry={cascade.retry} />}
      <HistoryList
        history={history}
        describe={(item) => ({
          text: pathOfItem(item)
            .map(({ label }) => label)
            .join(', '),
          caption: lookupText(t, item.type),
        })}
        onSelect={handleHistorySelect}
      />
    </>
  );
}
