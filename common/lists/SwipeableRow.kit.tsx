import { useState } from 'react';
import { ListItemBasic } from './ListItemBasic';
import { SwipeableRow } from './SwipeableRow';

function Row({ isEditable = true, disabled = false }) {
  const [told, tell] = useState('Swipe to see the actions');
  return (
    <SwipeableRow
      onEdit={isEditable ? () => tell('Edited') : undefined}
      onDelete={() => tell('Deleted')}
      disabled={disabled}
    >
      <ListItemBasic title="Running" subTitle={told} onPress={() => tell('Pressed')} />
    </SwipeableRow>
  );
}

export default {
  'edit and delete': <Row />,
  'delete only': <Row isEditable={false} />,
  disabled: <Row disabled />,
};
