import './platform/startup/runtime';
import './app/identity';
import { whenTextsAreReady } from '@/core/i18n/whenTextsAreReady';

// A static import would be hoisted and run too early: modules look up translations while they load.
whenTextsAreReady(() => require('./app/main'));
