import { registerRoot } from '@/platform/startup/registerRoot';
import { StarterApp } from './StarterApp';

// The name of the component that the Android project launches.
registerRoot('quorid', StarterApp);
