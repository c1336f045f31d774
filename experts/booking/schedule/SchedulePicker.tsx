import type { ConversationSlotTimeFragment } from '../../widget.expert.generated';
import type { ExpertStepProps } from '../stepProps';

export const SchedulePicker = (
  _props: ExpertStepProps & { onSetConversationSlot: (slot: ConversationSlotTimeFragment) => void },
) => null;
