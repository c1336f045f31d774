export { createListeners } from '@/platform/listeners';
export { createSharedRequests } from './sharedRequests';
export { createTaskQueue, type TaskQueue } from './taskQueue';
