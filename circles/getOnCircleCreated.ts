import { pushAction, type ScreenNavigation } from '@/common/navigation';
import { circleDetailsRoute } from './routes';

/** Opens a circle that the user has just created. */
export const getOnCircleCreated =
  ({ dispatch }: Pick<ScreenNavigation, 'dispatch'>) =>
  ({ id, name }: { id: string; name: string }) =>
    dispatch(pushAction(...circleDetailsRoute({ circleId: id, circleName: name })));
