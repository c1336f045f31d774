import type { CircleDetailsParams } from '@/circles';
import { useAppConfig } from '@/common/contexts';
import type { ScreenProps } from '@/common/navigation';
import CircleDetailsHostScreen from './CircleDetailsHostScreen';
import { CircleOfRoute } from './CircleOfRoute';

/** A circle in the home tab. Those that the research project gives its participants can't be left or edited here. */
export default function HomeCircleDetailsScreen(props: ScreenProps<CircleDetailsParams>) {
  const { circles } = useAppConfig();
  const isFromProject = circles.some(({ circleId }) => circleId === props.route.params?.circleId);
  return isFromProject ? <CircleOfRoute route={props.route} /> : <CircleDetailsHostScreen {...props} />;
}
