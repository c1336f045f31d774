export { ExtensionManager } from './ExtensionManager';
