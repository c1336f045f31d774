import { useApolloClient } from '@apollo/client/react';
import { useBusy } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { useFeatures } from '@/core/features';
import { errorClient } from '@/core/monitoring';
import type { CircleCreationInput } from '@/graphql/schemaTypes.generated';
import { getCircleInviteUrl } from '../../invitations/copyCircleInvite';
import { settingsValuesToInput } from '../../model/forumSettingsConversion';
import { circleRestrictionsToInput, getCircleRestrictionsCount } from '../../model/restrictions';
import { type CreateOrEditCircleParams, circlesDashboardRoute } from '../../routes';
import type { CircleFormState } from '../form/circleFormState';
import { subscriptionFeeToInput } from '../payments/subscriptionFeeToInput';
import { createCircle } from './createCircle';
import { congratulate, offerInvitation } from './offerInvitation';

type NewCircle = { id: string; name: string };

/** `create` resolves with the new circle's id. After a failure it alerts the user, and resolves with undefined. */
export function useCreateCircle({ navigation, route }: ScreenProps<CreateOrEditCircleParams>) {
  const { onCircleCreated, stripeConnectAccountId } = route.params ?? {};
  const client = useApolloClient();
  const { subscriptionCircles, circleInvitationsV2 } = useFeatures('subscriptionCircles', 'circleInvitationsV2');
  const [isCreating, whileCreating] = useBusy();

  const inputOf = ({ forumSettings, ...state }: CircleFormState): CircleCreationInput => ({
    name: state.name,
    description: state.description || null,
    topicFocus: state.topicFocus,
    type: state.isPublic ? 'public' : 'private',
    preferredLanguage: forumSettings.preferredLanguage,
    geographicalArea: forumSettings.geographicalArea,
    subscription: subscriptionFeeToInput(state.subscriptionFeeCents, stripeConnectAccountId, subscriptionCircles),
    restrictions: circleRestrictionsToInput(state.restrictions),
    forumSettings: settingsValuesToInput(forumSettings),
  });

  async function create(state: CircleFormState) {
    const input = inputOf(state);
    try {
      const circle = await whileCreating(() => createCircle(client, input));
      // If another screen is in front, the user has moved on. Don't open the new circle over it.
      if (navigation.isFocused()) show({ id: circle.id, name: circle.name ?? state.name }, state.isPublic);
      void Analytics.track(state.isPublic ? Events.circle.publicCreated : Events.circle.created, {
        restrictionsCount: getCircleRestrictionsCount(input.restrictions ?? {}),
        circleName: state.name,
        isSubscription: state.subscriptionFeeCents !== 0,
      });
      return circle.id;
    } catch (failure) {
      void presentKWError(errors.ERROR_CREATING_CIRCLE(failure));
      return undefined;
    }
  }

  /** Closes this screen, opens the new circle and offers to invite others to it. */
  function show(circle: NewCircle, isPublic: boolean) {
    navigation.popTo(...circlesDashboardRoute());
    if (!onCircleCreated) return;
    onCircleCreated(circle);
    // Nobody can be invited to a circle with a fee, unless the app has version 2 of the invitations.
    if (stripeConnectAccountId && !circleInvitationsV2) congratulate();
    else
      getCircleInviteUrl({ client, circle: { ...circle, isPublic }, circleInvitationsV2 })
        .then(offerInvitation)
        .catch(errorClient.notify);
  }

  return { create, isCreating };
}
