import { reloadAppAsync } from 'expo';

export const restart = () => reloadAppAsync();
