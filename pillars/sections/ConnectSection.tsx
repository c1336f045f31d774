import { lazyPart } from '@/common/navigation';
import { useCoachingFeaturesEnabled } from '@/marketplace';
import type { ConnectSectionProps } from './ConnectContent';

const ConnectContent = lazyPart(
  () => import('./ConnectContent'),
  () => null,
);

/** The pillar's coaches, unless an organisation has turned coaching off. */
export const ConnectSection = (props: ConnectSectionProps) =>
  useCoachingFeaturesEnabled().isEnabled && <ConnectContent {...props} />;
