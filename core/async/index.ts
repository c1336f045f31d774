export { createListeners } from '@/platform/listeners';
export { createDelayedSaver, type SaveState } from './delayedSaver';
export { createSharedRequests } from './sharedRequests';
export { createTaskQueue, type TaskQueue } from './taskQueue';
