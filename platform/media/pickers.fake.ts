import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { type MediaRequest, type PickedFile, PickerCancelledError } from './pickedFile';

/** Scripts what the next pickers return. A promise keeps the picker open; with an empty list the user cancels. */
export const pickedFiles: (PickedFile | Promise<PickedFile> | Error)[] = [];

/** Every photo and video request of the running test. */
export const mediaRequests: MediaRequest[] = [];

export async function pickMedia(request: MediaRequest) {
  mediaRequests.push(request);
  return next();
}

export const pickDocument = async (): Promise<PickedFile | undefined> => next();

function next() {
  const result = pickedFiles.shift() ?? new PickerCancelledError();
  if (result instanceof Error) throw result;
  return result;
}

resetBeforeTest(() => {
  pickedFiles.length = 0;
  mediaRequests.length = 0;
});
