import type { Page } from '@playwright/test';

interface Fiber {
  type: { name?: string; displayName?: string; render?: { name?: string } } | string | null;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

declare global {
  var renderCounts: Record<string, number>;
}

/** Runs in the page, where React reports each commit to the hook that its developer tools would install. */
function installCounter() {
  const PERFORMED_WORK = 1;
  globalThis.renderCounts = {};

  function count(fiber: Fiber) {
    const { type, alternate } = fiber;
    if (type && typeof type !== 'string' && fiber.flags & PERFORMED_WORK) {
      const name = type.displayName || type.name || type.render?.name || 'anonymous';
      renderCounts[name] = (renderCounts[name] ?? 0) + 1;
    }
    if (fiber.child === alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) count(child);
  }

  const hook = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => count(root.current),
  };
  Object.assign(globalThis, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
}

/** Call before opening the app. The answer runs an action and tells how often each component rendered meanwhile. */
export async function watchRenders(page: Page) {
  await page.addInitScript(installCounter);
  return async function rendersDuring(action: () => Promise<unknown>): Promise<Record<string, number>> {
    await page.evaluate(() => {
      globalThis.renderCounts = {};
    });
    await action();
    return page.evaluate(() => renderCounts);
  };
}
