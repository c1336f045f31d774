import { queryClient } from '../../widget/api';

export const slotsKey = (expertId: string) => ['conversationSlots', expertId];

/**
 * Call it after a booking, and after a refused one. It reloads the times, because the user may already be back at the
 * list.
 */
export const forgetSlots = (expertId: string) => void queryClient.resetQueries({ queryKey: slotsKey(expertId) });
