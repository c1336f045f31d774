import { queryClient } from '../../widget/api';

export const slotsKey = (expertId: string) => ['conversationSlots', expertId];

/** Loads the expert's slots anew the next time, because a booking has taken one or was refused. */
export const forgetSlots = (expertId: string) => queryClient.removeQueries({ queryKey: slotsKey(expertId) });
