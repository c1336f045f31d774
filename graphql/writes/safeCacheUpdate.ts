import { errorClient } from '@/core/monitoring';

/** Wraps a mutation's `update`. Apollo rejects the mutation when its update throws, although the server has stored it. */
export const safeCacheUpdate =
  <Arguments extends unknown[]>(update: (...parameters: Arguments) => void) =>
  (...parameters: Arguments) => {
    try {
      update(...parameters);
    } catch (failure) {
      errorClient.notify(failure);
    }
  };
