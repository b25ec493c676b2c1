import './expoModules';
import { coreModules } from './coreModules';
import { host } from './host';
import { libraryModules } from './libraryModules';
import { disconnect } from './network';
import { pressPush } from './pushes';
import { activity, emit, evaluated, guard, prompt, stop } from './runtime';
import { isRendering } from './scheduler';
import { checkControls } from './screenReader';
import { shrunkSizes } from './shrunkSizes';
import { withCheckedArguments } from './signatures';
import { copy, stub } from './stub';
import { focus, keyboardField, pressReturn, scroll, tap, type } from './views';
import { coverWithKeyboard, mountedViews, root } from './viewTree';

declare const RN$AppRegistry: { runApplication(name: string, parameters: object): void };

/** As `Module.member`. */
const usedMembers = new Set<string>();

const noted = (name: string, module: object) =>
  new Proxy(module, {
    get(target, key) {
      const member = `${name}.${String(key)}`;
      usedMembers.add(member);
      return withCheckedArguments(member, Reflect.get(target, key));
    },
  });

const linked = [coreModules, ...host.links.packages.map((name) => libraryModules[name] ?? {})];

Object.assign(globalThis, {
  nativeModuleProxy: Object.fromEntries(
    linked.flatMap((modules) => Object.entries(modules).map(([name, members]) => [name, noted(name, stub(members))])),
  ),
});

/** What the launcher holds of the native side. */
export const nativeSide = {
  start(runBundle: () => void) {
    guard(() => {
      runBundle();
      RN$AppRegistry.runApplication('main', { rootTag: root.tag, initialProps: {}, fabric: true });
    });
  },
  stop() {
    checkControls(mountedViews.values());
    stop();
    disconnect();
  },
  activity,
  prompt,
  isRendering,
  evaluated,
  usedMembers,
  guard,
  copy,
  emit,
  pressPush,
  root,
  mountedViews,
  shrunkSizes,
  tap,
  type,
  focus,
  keyboardField,
  coverWithKeyboard,
  pressReturn,
  scroll,
};
