import type { Engine } from '../engine';

type Task = { callback?: (isLate: boolean) => unknown };

/** React's tasks, in the order in which they are scheduled. */
function createScheduler({ later, now }: Engine) {
  function run(task: Task) {
    const rest = task.callback?.(false);
    if (typeof rest !== 'function') return;
    task.callback = () => rest(false);
    later(run, task);
  }
  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_now: now,
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_scheduleCallback(_priority: number, callback: Task['callback']) {
      const task: Task = { callback };
      later(run, task);
      return task;
    },
    unstable_cancelCallback(task: Task) {
      task.callback = undefined;
    },
  };
}

/** The parts of React Native that native code calls. */
type CallableModules = {
  AppRegistry: { runApplication(name: string, parameters: object, displayMode: number): void };
  RCTDeviceEventEmitter: { emit(event: string, payload: unknown): void };
};

const errorLevel = 3;

/** Installs what React Native finds on a phone besides its modules. Returns the modules that native code can call. */
export function installRuntime(engine: Engine, onError: (message: string) => void) {
  const callable = new Map<string, () => unknown>();
  const { global, now } = engine;
  Object.assign(global, {
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$registerCallableModule: (name: string, load: () => unknown) => void callable.set(name, load),
    // No view needs the configuration of the old architecture.
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    HermesInternal: { hasPromise: () => true },
    nativeRuntimeScheduler: createScheduler(engine),
    nativePerformanceNow: now,
    nativeLoggingHook: (message: string, level: number) => level >= errorLevel && onError(message),
    requestAnimationFrame: (draw: (time: number) => void) => global.setTimeout(() => draw(now()), 16),
    cancelAnimationFrame: global.clearTimeout,
  });
  return <Name extends keyof CallableModules>(name: Name) => callable.get(name)?.() as CallableModules[Name];
}
