export { createListeners } from '@/platform/listeners';
export { beforeLastMoment, holdLogOut, isLastMoment, onLastMoment, saveBeforeLogOut } from './lastMoment';
export { createSharedRequests } from './sharedRequests';
export { createTaskQueue, type TaskQueue } from './taskQueue';
export { within } from './within';
