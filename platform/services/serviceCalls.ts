import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/**
 * This build isn't connected to any crash reporting, analytics or marketing service. Their calls are recorded here
 * instead, for developers (`serviceCalls` in the browser's console) and tests.
 */
export const serviceCalls: { service: string; operation: string; details: unknown[] }[] = [];

Object.assign(globalThis, { serviceCalls });

resetBeforeTest(() => {
  serviceCalls.length = 0;
});

const kept = 1000;

export function recordCall(service: string, operation: string, ...details: unknown[]) {
  serviceCalls.push({ service, operation, details });
  if (serviceCalls.length > kept) serviceCalls.shift();
}

/** The arguments of each matching call, oldest first. */
export const callsTo = (service: string, operation: string) =>
  serviceCalls.filter((call) => call.service === service && call.operation === operation).map(({ details }) => details);
