/*
 * Forwards each call to `recordCall` under the name "monitoring" and the method's own name, and
 * keeps no state itself.
 */
import { recordCall } from './serviceCalls';

export const monitoring = {
  start: (options: { token: string; invocationEvent: 'none'; sessionProfiler: boolean; reproSteps: 'disabled' }) =>
    recordCall('monitoring', 'start', options),
  startUITrace: (name: string) => recordCall('monitoring', 'startUITrace', name),
  // Takes no name, so the record doesn't tell which trace has ended; that follows only from the
  // order of the calls.
  endUITrace: () => recordCall('monitoring', 'endUITrace'),
  // Don't record the state: route params may contain a password.
  onStateChange: (_navigationState: unknown) => recordCall('monitoring', 'onStateChange'),
  reportScreenChange: (screen: string) => recordCall('monitoring', 'reportScreenChange', screen),
  setNetworkLoggerEnabled: (isEnabled: boolean) => recordCall('monitoring', 'setNetworkLoggerEnabled', isEnabled),
  logOperation: (name?: string) => recordCall('monitoring', 'logOperation', name),
};
