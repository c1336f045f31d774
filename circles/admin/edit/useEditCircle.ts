import { confirmDestructive } from '@/common/helpers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { errors, isOutcomeUnknown, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { safeCacheUpdate } from '@/graphql/writes';
import { removeCircleFromPublicCircles } from '../../lists/queries/removeCircleFromPublicCircles';
import { reloadMyCircles, removeCircleFromMyCircles } from '../../membership/myCircles';
import { settingsValuesToInput } from '../../model/forumSettingsConversion';
import type { CreateOrEditCircleParams } from '../../routes';
import type { CircleFormState } from '../form/circleFormState';
import { useDeleteCircleMutation, useEditCircleMutation } from './editCircleOperations.generated';

const confirmDeletion = () =>
  confirmDestructive(
    t('delete-confirmation-alert-title', { defaultValue: 'Delete Confirmation' }),
    t('are-you-sure-delete-this-circle-text', { defaultValue: 'Are you sure you want to delete this Circle?' }),
    t('delete-destructive-action-button', { defaultValue: 'Delete' }),
  );

/** Both operations close the screen after a success. Neither rejects: the user sees each failure. */
export function useEditCircle(id: string, { navigation, route }: ScreenProps<CreateOrEditCircleParams>) {
  const [sendChanges, { loading: isSaving }] = useEditCircleMutation();
  const [sendDeletion, { loading: isDeleting, client }] = useDeleteCircleMutation();

  /** Resolves with the circle's id, or with nothing if it wasn't saved. */
  async function save({ name, description, topicFocus, forumSettings }: CircleFormState) {
    // A null clears a field, and a field that is left out would stay.
    const input = {
      id,
      name,
      description: description || null,
      topicFocus: topicFocus?.length ? topicFocus : null,
      preferredLanguage: forumSettings.preferredLanguage || null,
      geographicalArea: forumSettings.geographicalArea || null,
      forumSettings: settingsValuesToInput(forumSettings),
    };
    try {
      const { data } = await sendChanges({ variables: { input } });
      if (!data?.editCircle?.circle) throw new Error('The server saved no circle');
      closeScreen(navigation, route);
      return id;
    } catch (failure) {
      void presentKWError(errors.ERROR_SAVING_CIRCLE(failure));
      return undefined;
    }
  }

  async function deleteCircle() {
    if (!(await confirmDeletion())) return;
    const userId = getAuthUserId();
    const isMissing = async () => !(await reloadMyCircles(client, userId)).some((circle) => circle.id === id);
    try {
      const { data } = await sendDeletion({ variables: { input: { id } } });
      if (!data?.deleteCircle) throw new Error('The server deleted no circle');
    } catch (failure) {
      // The server can have deleted the circle although the response was lost.
      const isDeleted = isOutcomeUnknown(failure) && (await isMissing().catch(() => false));
      if (!isDeleted) return void presentKWError(errors.ERROR_DELETING_CIRCLE(failure));
    }
    // Each on its own, so that one list that can't be updated doesn't keep the circle in the other.
    safeCacheUpdate(removeCircleFromMyCircles)(id, userId, client.cache);
    safeCacheUpdate(removeCircleFromPublicCircles)(id, client.cache);
    closeScreen(navigation, route);
    route.params?.onDeleteCircle?.(id);
  }

  return { save, isSaving, deleteCircle, isDeleting };
}
