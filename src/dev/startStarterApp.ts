import { registerRoot } from '@/platform/startup/registerRoot';
import { StarterApp } from '@/sdk/example/StarterApp';

/** In place of the app. */
export const startStarterApp = () => registerRoot('quorid', StarterApp);
