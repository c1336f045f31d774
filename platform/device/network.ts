import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export type NetworkReport = {
  /** "wifi", "cellular", "none", "unknown" and the like. */
  type: string;
  isConnected: boolean | null;
  /** Null while unknown. */
  isInternetReachable: boolean | null;
  details: {
    isConnectionExpensive?: boolean;
    strength?: number | null;
    cellularGeneration?: string | null;
  } | null;
};

const report = (state: NetInfoState): NetworkReport => ({
  type: state.type,
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable ?? null,
  details: state.details && {
    isConnectionExpensive: state.details.isConnectionExpensive,
    strength: state.type === 'wifi' ? state.details.strength : null,
    cellularGeneration: state.type === 'cellular' ? state.details.cellularGeneration : null,
  },
});

export const fetchNetworkState = async (): Promise<NetworkReport> => report(await NetInfo.fetch());

/** NetInfo also calls the listener with the current state soon after subscribing. */
export const onNetworkChange = (listener: (report: NetworkReport) => void) =>
  NetInfo.addEventListener((state) => listener(report(state)));
