import './platform/startup/runtime';
import './src/identity';
import { whenTextsAreReady } from '@/core/i18n/whenTextsAreReady';

// Not an import, which would run first: texts are looked up while modules load.
whenTextsAreReady(() => require('./src/main'));
