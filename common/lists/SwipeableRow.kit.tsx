/*
 * Exports samples of a swipeable row with both actions, with delete only, and disabled.
 */
import { useState } from 'react';
import { ListItemBasic } from './ListItemBasic';
import { SwipeableRow } from './SwipeableRow';

function Row({ isEditable = true, disabled = false }) {
  // The subtitle shows which callback ran last, so that each action has a visible result.
  const [message, setMessage] = useState('Swipe to see the actions');
  return (
    <SwipeableRow
      onEdit={isEditable ? () => setMessage('Edited') : undefined}
      onDelete={() => setMessage('Deleted')}
      disabled={disabled}
    >
      <ListItemBasic title="Running" subTitle={message} onPress={() => setMessage('Pressed')} />
    </SwipeableRow>
  );
}

export default {
  'edit and delete': <Row />,
  'delete only': <Row isEditable={false} />,
  disabled: <Row disabled />,
};
