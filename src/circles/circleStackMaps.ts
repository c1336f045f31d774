import {
  CircleAboutStackMap,
  CircleAdminsRouteMap,
  CircleDescriptionRouteMap,
  CircleSettingsRouteMap,
  CircleSubscriptionFeeRouteMap,
  CreateOrEditCircleRouteMap,
  RestrictedCircleConditionsRouteMap,
} from '@/circles/routeMaps';
import { FieldSelectRouteMap } from '@/common/fields';
import type { RouteMap } from '@/common/navigation';
import { EditProfileRouteMap } from '@/health/routeMaps';

/** Every screen that creating or editing a circle can reach. */
export const CreateOrEditCircleStackMap = {
  ...CreateOrEditCircleRouteMap,
  ...EditProfileRouteMap,
  ...CircleSettingsRouteMap,
  ...RestrictedCircleConditionsRouteMap,
  ...CircleAboutStackMap,
  ...CircleDescriptionRouteMap,
  ...CircleSubscriptionFeeRouteMap,
  ...CircleAdminsRouteMap,
  ...FieldSelectRouteMap,
} satisfies RouteMap;
