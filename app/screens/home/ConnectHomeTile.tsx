import { useAppConfig } from '@/common/contexts';
import { lazyPart } from '@/common/navigation';

const ExpertWidgetTile = lazyPart(
  () => import('./ExpertWidgetTile'),
  () => null,
);

/** Opens the expert widget, whose code loads only for a project that has switched the tile on. */
export const ConnectHomeTile = () => (useAppConfig().connectTileEnabled ? <ExpertWidgetTile /> : null);
