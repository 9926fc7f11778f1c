import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

/** A phone that can't tell counts as offline. */
const isConnected = (state: NetInfoState) => state.isConnected === true;

export function watchNetwork(changed: (isConnected: boolean) => void) {
  return NetInfo.addEventListener((state) => changed(isConnected(state)));
}

export async function checkNetwork() {
  return isConnected(await NetInfo.refresh());
}
