export { type AppEvent, ExtensionManager } from './ExtensionManager';
