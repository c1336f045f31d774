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

/** Every screen that editing a circle can reach. */
export const EditCircleStackMap = {
  ...CreateOrEditCircleRouteMap,
  ...CircleSettingsRouteMap,
  ...RestrictedCircleConditionsRouteMap,
  ...CircleDescriptionRouteMap,
  ...CircleAdminsRouteMap,
  ...FieldSelectRouteMap,
} satisfies RouteMap;

/** Creating one also has a preview and a fee, and can require the user to complete their profile. */
export const CreateOrEditCircleStackMap = {
  ...EditCircleStackMap,
  ...EditProfileRouteMap,
  ...CircleAboutStackMap,
  ...CircleSubscriptionFeeRouteMap,
} satisfies RouteMap;

/** Also the choice whether the new circle is free, and the screens on which its owner opens a payments account. */
export const CreateCircleSubscriptionOptionCircleStackMap = {
  ...CreateCircleSubscriptionOptionRouteMap,
  ...CreateOrEditCircleStackMap,
  ...OnboardWithStripeRouteMap,
  ...CircleConditionsRouteMap,
} satisfies RouteMap;
