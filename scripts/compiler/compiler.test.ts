import { ContactAvatar } from '@/components/cards/ContactAvatar';
import { compile } from './compile';
import { checkWorklets } from './worklets';

const component = (body: string) =>
  compile(
    'src/Planted.tsx',
    `import { useRef } from 'react';
    import { Gesture } from 'react-native-gesture-handler';
    import { useAnimatedStyle } from 'react-native-reanimated';
    import { scheduleOnRN } from 'react-native-worklets';
    import { half, plain } from './sums';
    export function Planted({ offset, list, onEnd }) {
      ${body}
      return <View value={value} />;
    }`,
  );

const sums = compile('src/sums.ts', `export function half(n) { 'worklet'; return n / 2; } export function plain() {}`);

test.each([
  ['useAnimatedStyle(() => ({ top: half(offset.get()) }))', []],
  ['useAnimatedStyle(() => ({ top: plain(offset.get()) }))', ['a worklet calls plain, which is none']],
  ['useAnimatedStyle(plain)', ['the callback of useAnimatedStyle is no worklet']],
  ['Gesture.Pan().onEnd(() => scheduleOnRN(onEnd))', []],
  ['Gesture.Pan().onEnd(() => onEnd())', ['a worklet calls onEnd, which is none']],
  ['Gesture.Pan().onEnd(() => list.scrollTo(0))', ['a worklet calls list.scrollTo, which is none']],
  ['Gesture.Pan().onEnd(() => onEnd()).runOnJS(true)', []],
])('the worklet check on %s', (expression, faults) => {
  const found = checkWorklets([sums, component(`const value = ${expression};`)]).faults;
  expect(found).toEqual(faults.map((fault) => `src/Planted.tsx: ${fault}`));
});

test('a component that React Compiler gives up on is named', () => {
  expect(component('const value = useRef(0).current;').bailOuts).toEqual([
    expect.stringMatching(/Planted.tsx:6: .*ref/),
  ]);
});

test('the unit tests run the app as React Compiler leaves it', () => {
  expect(String(ContactAvatar)).toContain('$[0]');
});
