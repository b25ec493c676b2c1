import type { Fiber, Props, View } from '../view';
import { later, now } from './runtime';

export const EventPriority = { Default: 0, Discrete: 1, Continuous: 2, Idle: 3 };
const DISCRETE = /^(Touch|Change|Focus|Blur)/;

/** Who hears of a view's events: React, and Reanimated on the UI runtime. */
export const events: {
  priority: number;
  toReact?: (fiber: Fiber, name: string, body: Props) => void;
  toUiRuntime?: (tag: number, name: string, body: Props) => void;
} = { priority: EventPriority.Default };

/** A view's event, in a task of its own. `name` is the prop's without "on". */
export function fire(view: View, name: string, body: Props = {}): void {
  later(() => {
    if (!view.mounted) return;
    events.toUiRuntime?.(view.tag, `on${name}`, body);
    events.priority = DISCRETE.test(name) ? EventPriority.Discrete : EventPriority.Default;
    events.toReact?.(view.fiber, `top${name}`, { target: view.tag, timestamp: now(), ...body });
    events.priority = EventPriority.Default;
  });
}
