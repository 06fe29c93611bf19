import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Tells whether the device has a line: now, and whenever that changes. Gives a function that ends it. */
export function watchConnection(tell: (isConnected: boolean) => void) {
  const report = ({ isConnected }: NetworkState) => tell(isConnected !== false);
  getNetworkStateAsync().then(report, () => undefined);
  const subscription = addNetworkStateListener(report);
  return () => subscription.remove();
}
