import { queryClient } from '../../widget/api';

export const slotsKey = (expertId: string) => ['conversationSlots', expertId];

/** Loads the expert's slots anew, because a booking has taken one or was refused. The user may be back at the list. */
export const forgetSlots = (expertId: string) => void queryClient.resetQueries({ queryKey: slotsKey(expertId) });
