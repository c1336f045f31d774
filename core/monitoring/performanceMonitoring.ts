/*
 * Passes UI traces, navigation changes and the names of GraphQL operations to the monitoring
 * service, or drops them in a federal environment. The choice between the two implementations is
 * made once, when the module loads, so callers need no check of their own.
 */
import type { ApolloLink } from '@apollo/client';
import { APIConfig, AppConfig } from '@/core/config';
import { monitoring } from '@/platform/services/monitoring';

type PerformanceMonitoring = {
  startUITrace(name: string): void;
  endUITrace(): void;
  onStateChange(navigationState: unknown): void;
  reportScreenChange(screen: string): void;
  setNetworkLoggerEnabled(isEnabled: boolean): void;
  apolloLinkRequestHandler: ApolloLink.RequestHandler;
};

const recording: PerformanceMonitoring = {
  startUITrace: (name) => monitoring.startUITrace(name),
  endUITrace: () => monitoring.endUITrace(),
  onStateChange: (navigationState) => monitoring.onStateChange(navigationState),
  reportScreenChange: (screen) => monitoring.reportScreenChange(screen),
  setNetworkLoggerEnabled: (isEnabled) => monitoring.setNetworkLoggerEnabled(isEnabled),
  apolloLinkRequestHandler(operation, forward) {
    // Only the operation's name goes to the service, not its variables.
    monitoring.logOperation(operation.operationName);
    return forward(operation);
  },
};

const silent: PerformanceMonitoring = {
  startUITrace() {},
  endUITrace() {},
  onStateChange() {},
  reportScreenChange() {},
  setNetworkLoggerEnabled() {},
  // Can't be empty like the other methods: Apollo runs the rest of the link chain through
  // `forward`, so without this call no operation would reach the server.
  apolloLinkRequestHandler: (operation, forward) => forward(operation),
};

export const PerformanceMonitoring = APIConfig.isFederal ? silent : recording;

/** Starts monitoring with the feedback gesture and session recording turned off. */
export function initializeInstabug() {
  // Without a configuration, or with an empty token, monitoring doesn't start.
  const token = APIConfig.instabugConfig && AppConfig.select(APIConfig.instabugConfig);
  if (token) monitoring.start({ token, invocationEvent: 'none', sessionProfiler: false, reproSteps: 'disabled' });
}
