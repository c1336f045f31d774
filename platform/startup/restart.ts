import { reloadAppAsync } from 'expo';

export const restart = () => reloadAppAsync();

/** Restarts if a newer build has replaced the running one. A native bundle contains all of its code, so never. */
export async function restartIfOutdated() {}
