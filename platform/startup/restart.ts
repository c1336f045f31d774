import { reloadAppAsync } from 'expo';

export const restart = () => reloadAppAsync();

/**
 * Restarts the app if its build has been replaced on the server. A no-op on native, where all code is in the bundle.
 */
export async function restartIfOutdated() {}
