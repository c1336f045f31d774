/*
 * Loads a circle from the server and shows it in a form where its fields, admins and invitations
 * can be changed, or the circle deleted. The loader chooses between the form, a spinner and an
 * error view. Fields are sent when the form is saved, while changes to admins and invitations go
 * to the server at once. The form's data comes from the query, so a cache update after such a
 * change reaches the lists shown here.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { Spinner } from '@/common/loading';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { TryAgainButton } from '@/common/states';
import { AppColors, H5, Margin, Padding } from '@/common/theme';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { hasNonNullFields } from '../../model/circleFields';
import { type CreateOrEditCircleParams, circleAdminsRoute } from '../../routes';
import { CircleFormAdminsRow } from '../admins/CircleFormAdminsRow';
import { useCircleAdmins } from '../admins/useCircleAdmins';
import { CircleForm } from '../form/CircleForm';
import type { CircleToEdit } from '../form/circleFormState';
import { circleToEdit } from '../form/circleToEdit';
import type { CircleToEditQuery } from '../form/circleToEdit.generated';
import { useEditCircle } from './useEditCircle';

/**
 * The caller passes `circleId` separately once it has checked it, so it is a plain string here and
 * needs no further check.
 */
type Props = ScreenProps<CreateOrEditCircleParams> & { circleId: string };

export function EditCircleLoader(props: Props) {
  const { data, loading, error, refetch } = circleToEdit.useQuery(props.circleId, {
    // Another admin can have changed the circle since it was cached.
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  // Ignore the rejection: if the retry fails too, the query's state shows it.
  const retry = () => void refetch().catch(() => undefined);
  // Data is checked before `loading`, so the form stays mounted during a reload. The reverse also
  // holds: if the circle leaves the query's result, the form disappears.
  if (data?.circle) return <EditCircleScreen {...props} data={data} circle={data.circle} />;
  return (
    <View style={styles.centered}>
      {loading ? <Spinner /> : <EditCircleErrorView {...props} error={error} onRetry={retry} />}
    </View>
  );
}

function EditCircleErrorView({ circleId, error, onRetry }: { circleId: string; error?: Error; onRetry: () => void }) {
  // Alerting from an effect keeps a mere re-render from showing the same failure again.
  useEffect(() => {
    // A query can succeed and still bring no circle. An error is made for that case, so the user
    // gets an alert there too.
    const failure = error ?? new Error(`No circle was found with id ${circleId}, but no backend error was thrown.`);
    void presentKWError(errors.GENERIC_ERROR(failure));
  }, [circleId, error]);
  return (
    <>
      <CircleAlert size={48} color={AppColors.errorGray} />
      <H5>{t('no-info-to-display-text', { defaultValue: 'No info to display.' })}</H5>
      {error && <TryAgainButton onPress={onRetry} />}
    </>
  );
}

function EditCircleScreen({
  circleId,
  data,
  circle,
  ...screen
}: Props & { data: CircleToEditQuery; circle: CircleToEdit }) {
  // Both hooks alert the user to failures themselves, so the handlers below have nothing to catch.
  const { save, isSaving, deleteCircle, isDeleting } = useEditCircle(circleId, screen);
  const { invite, deleteInvitation, removeAdmin, isChanging } = useCircleAdmins(circleId);
  // One flag covers all three kinds of change. The form and the admins row both get it, so each
  // learns of work that the other started.
  const isBusy = isSaving || isDeleting || isChanging;

  // `invite` travels in the route's params, so the pushed screen sends invitations through this
  // screen's hook, and `isChanging` here covers them too.
  const openAdmins = () =>
    screen.navigation.push(
      ...circleAdminsRoute({
        onSavePressed: invite,
        hasSubscription: Boolean(circle.subscription),
        hasRestrictions: hasNonNullFields(circle.restrictions),
      }),
    );

  // `removeAdmin` gives false after a failure and for the circle's only admin, and then the screen
  // stays open. It also stays open after another admin was removed.
  async function remove(userId: string) {
    // Only admins can save the form.
    if ((await removeAdmin(userId)) && userId === getAuthUserId()) closeScreen(screen.navigation, screen.route);
  }

  return (
    <CircleForm actionTitle={t('Update Circle')} circleToEdit={circle} handleSave={save} isSaving={isBusy}>
      <CircleFormAdminsRow
        onPress={openAdmins}
        data={data}
        isBusy={isBusy}
        removeAdmin={remove}
        deleteInvitation={deleteInvitation}
      />
      <ZQButton
        type={ZQButtonType.outlined}
        size={ZQButtonSize.lg}
        title={t('delete-this-circle-title', { defaultValue: 'Delete this Circle' })}
        tintColor={AppColors.ovraBlue}
        borderColor={AppColors.ovraBlue}
        disabled={isSaving || isDeleting}
        isLoading={isDeleting}
        onPress={() => void deleteCircle()}
        style={styles.delete}
      />
    </CircleForm>
  );
}

const styles = StyleSheet.create({
  centered: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Margin.medium,
    backgroundColor: AppColors.white,
  },
  delete: { margin: Padding.large },
});
