import './platform/startup/runtime';
import './src/identity';
import { whenTextsAreReady } from '@/core/i18n/whenTextsAreReady';

// A static import would be hoisted and run too early: modules look up translations while they load.
whenTextsAreReady(() => require('./src/main'));
