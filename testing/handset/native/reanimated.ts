// The library's own scripts animate on the UI runtime. This is where they meet the views.
import { type Props, pageFrame, type ShadowNode } from '../view';
import { events } from './events';
import { now } from './runtime';
import { each, nothing, readInstalled, stub, versionOf } from './stub';
import { runCommand } from './views';
import { setDirectProps } from './viewTree';
import { callIn, ui } from './worklets';

const ANY_VIEW = -1;
const flags: Props = JSON.parse(readInstalled('react-native-reanimated/src/featureFlags/staticFlags.json'));
const handlers = new Map<number, { worklet: unknown; name: string; tag: number }>();
let lastHandler = 0;

events.toUiRuntime = (tag, name, body) => {
  for (const handler of handlers.values()) {
    if (handler.name !== name || (handler.tag !== tag && handler.tag !== ANY_VIEW)) continue;
    callIn(ui, handler.worklet, [now(), ui.JSON.parse(JSON.stringify({ ...body, eventName: tag + name }))]);
  }
};

Object.assign(ui, {
  ...each('_maybeFlushUIUpdatesQueue _notifyAboutProgress _notifyAboutEnd _setGestureState', nothing),
  _getAnimationTimestamp: now,
  _updateProps(operations: { shadowNodeWrapper: ShadowNode; updates: Props }[]) {
    for (const { shadowNodeWrapper, updates } of operations) setDirectProps(shadowNodeWrapper.view, updates);
  },
  _dispatchCommand: ({ view }: ShadowNode, name: string, args: unknown[]) => runCommand(view, name, args),
  _measure({ view }: ShadowNode) {
    const { x, y } = pageFrame(view);
    return { ...view.frame, pageX: x, pageY: y };
  },
});

export const reanimatedModule = {
  installTurboModule() {
    Object.assign(globalThis, {
      _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),
      __reanimatedModuleProxy: stub({
        getStaticFeatureFlag: (name: string) => flags[name],
        getSettledUpdates: () => [],
        registerEventHandler(worklet: unknown, name: string, tag: number) {
          handlers.set(++lastHandler, { worklet, name, tag });
          return lastHandler;
        },
        unregisterEventHandler: (id: number) => handlers.delete(id),
      }),
    });
    return true;
  },
};
