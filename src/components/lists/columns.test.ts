import { renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Dimensions } from 'react-native';
import { SplitScreenLayoutProvider, type SplitScreenLayoutValue, ThemeProvider, unsplitLayout } from '@/contexts';
import { useColumns } from './useColumns';

function columnsAt(width: number, split: Partial<SplitScreenLayoutValue>, fixedCount?: number) {
  Dimensions.set({ window: { width, height: 800, scale: 2, fontScale: 1 } });
  const value = { ...unsplitLayout, ...split };
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(ThemeProvider, null, createElement(SplitScreenLayoutProvider, { value }, children));
  const { result, unmount } = renderHook(() => useColumns(fixedCount), { wrapper });
  unmount();
  return result.current;
}

const sideBySide = (contentFlexRatio: number) => ({ isInSplitScreen: true, contentFlexRatio });

test.each<[string, number, Partial<SplitScreenLayoutValue>, number]>([
  ['a phone', 390, {}, 1],
  ['a phone on its side', 600, {}, 2],
  ['the widest phone', 800, {}, 2],
  ['an upright tablet', 834, {}, 2],
  ['a tablet just short of three', 1139, {}, 2],
  ['a tablet on its side', 1194, {}, 3],
  ['half of a large tablet', 1366, sideBySide(0.5), 1],
  ['a stacked split', 1366, { ...sideBySide(0.5), splitDirection: 'column' }, 3],
  ['a split whose divider is being dragged', 1366, { ...sideBySide(0.7), isDragging: true }, 1],
])('%s, %i wide', (_, width, split, count) => {
  expect(columnsAt(width, split).count).toBe(count);
});

test('a fixed count holds at any width', () => {
  expect(columnsAt(1366, {}, 1).count).toBe(1);
});

test('the layout keeps one identity throughout a drag, so the list is not rebuilt on every frame', () => {
  const dragged = (share: number) => columnsAt(1366, { ...sideBySide(share), isDragging: true }).identity;

  expect(dragged(0.4)).toBe(dragged(0.6));
  expect(columnsAt(1366, sideBySide(0.6)).identity).not.toBe(dragged(0.6));
});
