import {
  CircleAboutStackMap,
  CircleAdminsRouteMap,
  CircleConditionsRouteMap,
  CircleDescriptionRouteMap,
  CircleSettingsRouteMap,
  CircleSubscriptionFeeRouteMap,
  CreateCircleSubscriptionOptionRouteMap,
  CreateOrEditCircleRouteMap,
  OnboardWithStripeRouteMap,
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

/** Also the choice whether the new circle is free, and the screens on which its owner opens a payments account. */
export const CreateCircleSubscriptionOptionCircleStackMap = {
  ...CreateCircleSubscriptionOptionRouteMap,
  ...CreateOrEditCircleStackMap,
  ...OnboardWithStripeRouteMap,
  ...CircleConditionsRouteMap,
} satisfies RouteMap;
