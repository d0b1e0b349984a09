import {guarded} from './faults.ts';
import {realm} from './realm.ts';

/** Returns a function that does the rest, or anything else if the work is complete. */
type Work = (isLate: boolean) => unknown;
interface Task {
  work: unknown;
}

/** React calls it to render the app in parts, between which the phone's events are handled. */
realm.nativeRuntimeScheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback(_priority: number, work: Work): Task {
    const task: Task = {work};
    const run = guarded(() => {
      if (typeof task.work !== 'function') return;
      task.work = task.work(false);
      setImmediate(run);
    });
    setImmediate(run);
    return task;
  },
  unstable_cancelCallback: (task: Task) => void (task.work = null),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_now: () => performance.now(),
};
