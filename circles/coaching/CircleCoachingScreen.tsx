import type { ScreenProps } from '@/common/navigation';
import type { CircleCoachingParams } from '../routes';
import { CircleCoaching } from './CircleCoaching';

export default function CircleCoachingScreen({ route: { params } }: ScreenProps<CircleCoachingParams>) {
  return params?.circle ? <CircleCoaching circle={params.circle} onUnmount={params.onUnmount} /> : null;
}
