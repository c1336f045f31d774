/*
 * Wraps `CircleOfRoute` in a screen that owns the navigation header. Its own query supplies the
 * name for the title and the permissions that choose between a Leave and an Edit button. The
 * loading flag comes up from `CircleDetails` and disables that button. Leaving asks for
 * confirmation, runs the mutation, then closes the screen or presents the error.
 */
import { useLayoutEffect, useState } from 'react';
import { type CircleDetailsParams, CirclePermissionsPresenter, useLeaveCircle, useSocialRouter } from '@/circles';
import { HeaderButtons, Item } from '@/common/headers';
import { confirmDestructive, leadingDebounce, useStableCallback } from '@/common/helpers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { CircleOfRoute } from './CircleOfRoute';
import { useCircleDetailsScreenQuery } from './circleDetails.generated';

/** A circle's screen with "Leave" in its header for members, and "Edit" for admins. */
export default function CircleDetailsHostScreen({ navigation, route }: ScreenProps<CircleDetailsParams>) {
  const circleId = route.params?.circleId ?? '';
  // True at first, so the header button stays disabled until `CircleDetails` reports from its
  // effect.
  const [isCircleLoading, setIsCircleLoading] = useState(true);
  const { data } = useCircleDetailsScreenQuery({ variables: { id: circleId } });
  const { canLeave, canEdit } = CirclePermissionsPresenter({ circle: data?.circle });

  // The route keeps the name under which the circle was opened, but an admin can change it from here.
  const name = data?.circle?.name;
  // A layout effect, so the title changes before the screen is painted. Without a name the present
  // title stays.
  useLayoutEffect(() => {
    if (name) navigation.setOptions({ title: name });
  }, [navigation, name]);

  const [leave, { loading: isLeaving }] = useLeaveCircle(circleId, getAuthUserId());
  // The two-argument `then` handles only a failed `leave`. An error thrown by `closeScreen` would
  // not be presented as a failure to leave.
  const onLeaveCirclePress = useStableCallback(async () => {
    if (!(await confirmLeaving())) return;
    await leave().then(
      () => closeScreen(navigation, route),
      (failure: unknown) => presentKWError(errors.ERROR_REMOVING_USER(failure)),
    );
  });

  const { routeToCircleEdit } = useSocialRouter();
  const edit = useStableCallback(() => routeToCircleEdit({ circleId }));
  // The state initializer runs once, so renders share one debounce. A new one per render would
  // forget the previous tap.
  const [routeToEdit] = useState(() => leadingDebounce(edit, 1000));

  // Leaving is optimistic: the user is no longer a member while the request runs.
  const showLeave = canLeave || isLeaving;
  // While leaving, `canLeave` may already be false, but `isLeaving` keeps the Leave button in
  // place and disabled here, instead of letting it turn into Edit or vanish.
  const disabled = isCircleLoading || isLeaving;
  useLayoutEffect(() => {
    const button = showLeave ? (
      <Item
        title={leaveTitle()}
        accessibilityLabel={t('Leave Circle')}
        testID="leave-button"
        disabled={disabled}
        onPress={onLeaveCirclePress}
      />
    ) : (
      <Item
        title={t('Edit')}
        accessibilityLabel={t('edit-circle-link', { defaultValue: 'Edit Circle Link' })}
        testID="edit-button"
        disabled={disabled}
        onPress={routeToEdit}
      />
    );
    navigation.setOptions({ headerRight: () => (showLeave || canEdit) && <HeaderButtons>{button}</HeaderButtons> });
  }, [navigation, showLeave, canEdit, disabled, onLeaveCirclePress, routeToEdit]);

  return <CircleOfRoute route={route} setIsCircleLoading={setIsCircleLoading} />;
}

const leaveTitle = () => t('Leave');

const confirmLeaving = () =>
  confirmDestructive(t('Leave Circle Confirmation'), t('Are you sure you want to leave this Circle?'), leaveTitle());
