/*
 * A sample rendering of the card around a short text.
 */
import { P1 } from '@/common/theme';
import { ShadowCard } from './ShadowCard';

export default {
  'around a text': (
    <ShadowCard>
      <P1>You drank three glasses of water today.</P1>
    </ShadowCard>
  ),
};
