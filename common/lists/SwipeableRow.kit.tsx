import { ListItemBasic } from './ListItemBasic';
import { SwipeableRow } from './SwipeableRow';

const act = () => {};

export default {
  'edit and delete': (
    <SwipeableRow onEdit={act} onDelete={act}>
      <ListItemBasic title="Running" subTitle="30 minutes" />
    </SwipeableRow>
  ),
  'delete only': (
    <SwipeableRow onDelete={act}>
      <ListItemBasic title="Running" subTitle="30 minutes" />
    </SwipeableRow>
  ),
  disabled: (
    <SwipeableRow onEdit={act} onDelete={act} disabled>
      <ListItemBasic title="Running" subTitle="30 minutes" />
    </SwipeableRow>
  ),
};
