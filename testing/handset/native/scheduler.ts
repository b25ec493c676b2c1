// React's scheduler is native on a phone. Without one React falls back on microtasks, and a render loop hangs Node.
import { setImmediate } from 'node:timers';
import { guard, now } from './runtime';
import { nothing } from './stub';

type Work = (isOverdue: boolean) => Work | null | undefined;

interface Task {
  work: Work | null;
  priority: number;
  due: number;
}

const NORMAL = 3;
/** By priority. */
const TIMEOUTS = [0, 0, 250, 5000, 10_000, 300_000];
const SLICE_MS = 20;

const tasks: Task[] = [];
let sliceEnd = 0;
let currentPriority = NORMAL;

function runNext() {
  const task = tasks.sort((a, b) => a.due - b.due).shift();
  if (!task) return;
  sliceEnd = now() + SLICE_MS;
  currentPriority = task.priority;
  const rest = guard(() => task.work?.(task.due <= now()));
  currentPriority = NORMAL;
  if (typeof rest === 'function' && task.work) enqueue(Object.assign(task, { work: rest }));
}

function enqueue(task: Task) {
  tasks.push(task);
  setImmediate(runNext);
  return task;
}

export const isRendering = () => tasks.length > 0;

Object.assign(globalThis, {
  nativeRuntimeScheduler: {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: NORMAL,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback: (priority: number, work: Work) =>
      enqueue({ work, priority, due: now() + (TIMEOUTS[priority] ?? 0) }),
    unstable_cancelCallback: (task: Task) => Object.assign(task, { work: null }),
    unstable_shouldYield: () => now() > sliceEnd,
    unstable_getCurrentPriorityLevel: () => currentPriority,
    unstable_requestPaint: nothing,
    unstable_now: now,
  },
});
