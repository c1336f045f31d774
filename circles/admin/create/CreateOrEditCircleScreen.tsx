/*
 * Serves creating and editing with one route: a `circleId` in the params opens the edit loader,
 * while missing params or an empty id open the create loader.
 */
import type { ScreenProps } from '@/common/navigation';
import type { CreateOrEditCircleParams } from '../../routes';
import { EditCircleLoader } from '../edit/EditCircleScreen';
import { CreateCircleLoader } from './CreateCircleScreen';

export default function CreateOrEditCircleScreen(screen: ScreenProps<CreateOrEditCircleParams>) {
  const { circleId } = screen.route.params ?? {};
  return circleId ? <EditCircleLoader {...screen} circleId={circleId} /> : <CreateCircleLoader {...screen} />;
}
