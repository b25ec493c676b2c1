import type { Locator } from '@playwright/test';

export async function boxOf(target: Locator) {
  await target.waitFor();
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} is not on the screen.`);
  return box;
}

/**
 * Drags from the middle of an element, slowly enough not to count as a flick. Drag a map by 100 or more: its first 8 points
 * count as a resting finger, and the first of the twelve moves must pass them.
 */
export async function dragBy(target: Locator, dx: number, dy = 0): Promise<void> {
  const { mouse } = target.page();
  const box = await boxOf(target);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await mouse.move(x, y);
  // Sent together: with a pause between them, a busy machine's drag would count as a long press.
  await Promise.all([mouse.down(), mouse.move(x + dx / 12, y + dy / 12)]);
  await mouse.move(x + dx, y + dy, { steps: 11 });
  await mouse.up();
}

/** Pulls a list down by its left margin, where no card takes the touch. */
export async function pullDown(list: Locator): Promise<void> {
  const { mouse } = list.page();
  const { x, y } = await boxOf(list);
  await mouse.move(x + 4, y + 200);
  await mouse.down();
  await mouse.move(x + 4, y + 330, { steps: 8 });
  await mouse.up();
}
