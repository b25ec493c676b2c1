/*
 * Puts a Filter into the page header and prints the resulting selection as text. The options and
 * the radius live here and are passed down with their setters, so the text changes as soon as the
 * filter calls them.
 */
import { useState } from 'react';
import { Filter, Layout, sharedStyles, Text } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { FilterOptions } from '@/core/filters';
import { comparableAreaList, comparableHousingCategoryList, comparableViewList } from '@/core/options';
import type { LanguageFile } from '@/locales';

/**
 * Builds the starting options from the translated lists, with the last category selected and no
 * rooms to choose from. `satisfies` checks the shape but keeps the exact type, which lets the page
 * read options.area.options without narrowing a union first.
 */
function firstFilter(t: LanguageFile) {
  const categories = comparableHousingCategoryList(t);
  return {
    category: { label: t.locale.value_filter_category, options: categories, selected: categories.at(-1) },
    room: { label: t.locale.proDetailsRoom, multiselect: true, options: [], selected: [] },
    divider: { type: 'divider' },
    area: { type: 'numbertext', options: comparableAreaList(t) },
    view: { label: t.locale.step3_view_label, multiselect: true, options: comparableViewList(t), selected: [] },
  } satisfies FilterOptions;
}

export default function Filters() {
  const { t } = useLanguageContext();
  // The function runs on the first render only; later changes of `t` don't rebuild the labels.
  const [options, setOptions] = useState(() => firstFilter(t));
  const [radius, setRadius] = useState([500]);
  // Minimum and maximum are taken by position, from the first two area options. In the text below,
  // the one-entry radius array [500] prints as 500.
  const [minimum, maximum] = options.area.options.map(({ value }) => value);

  return (
    <Layout
      header={{ title: 'Filters', right: () => <Filter {...{ options, setOptions, radius, setRadius }} /> }}
      style={sharedStyles.pageContainer}
    >
      <Text testID="applied">{`${options.category.selected?.label}, ${minimum}-${maximum} m², within ${radius} m`}</Text>
    </Layout>
  );
}
