import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { confirmDestructive, useBusy } from '@/common/helpers';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { accepted, changeOnce, safeCacheUpdate, saveChangedFields } from '@/graphql/writes';
import { removeCircleFromPublicCircles } from '../../lists/queries/cachedLists';
import { removeCircleFromMyCircles } from '../../membership/myCircles';
import { settingsValuesToInput } from '../../model/forumSettingsConversion';
import type { CreateOrEditCircleParams } from '../../routes';
import { type CircleFormState, createFormState } from '../form/circleFormState';
import { circleToEdit } from '../form/circleToEdit';
import { DeleteCircleDocument, EditCircleDocument } from './editCircleOperations.generated';

const confirmDeletion = () =>
  confirmDestructive(
    t('delete-confirmation-alert-title', { defaultValue: 'Delete Confirmation' }),
    t('are-you-sure-delete-this-circle-text', { defaultValue: 'Are you sure you want to delete this Circle?' }),
    t('delete-destructive-action-button', { defaultValue: 'Delete' }),
  );

/** Sends null for an empty field, because the server keeps the old value of a field that is left out. */
const inputOf = ({ name, description, topicFocus, forumSettings }: CircleFormState) => ({
  name,
  description: description || null,
  topicFocus: topicFocus?.length ? topicFocus : null,
  preferredLanguage: forumSettings.preferredLanguage || null,
  geographicalArea: forumSettings.geographicalArea || null,
  forumSettings: settingsValuesToInput(forumSettings),
});

const saveCircle = (client: ApolloClient, id: string, state: CircleFormState, opened: CircleFormState) =>
  saveChangedFields({
    fields: inputOf(state),
    opened: inputOf(opened),
    async send(changes) {
      const variables = { input: { id, ...changes } };
      const { data } = await accepted(client.mutate({ mutation: EditCircleDocument, variables }));
      if (!data.editCircle.circle) throw new Error('The server saved no circle');
    },
    async reload() {
      const stored = (await circleToEdit.reload(client, id))?.circle;
      return stored ? inputOf(createFormState(stored)) : undefined;
    },
  });

async function deleteStoredCircle(client: ApolloClient, id: string) {
  await changeOnce(
    () => accepted(client.mutate({ mutation: DeleteCircleDocument, variables: { input: { id } } })),
    // Keep this response out of the cache. The open form needs the cached circle, and would disappear too early.
    async () => {
      const { data } = await client.query({ ...circleToEdit.optionsFor(id), fetchPolicy: 'no-cache' });
      return data?.circle === null;
    },
  );
  // Two separate updates: if one list can't be updated, the circle still disappears from the other.
  safeCacheUpdate(removeCircleFromMyCircles)(id, getAuthUserId(), client.cache);
  safeCacheUpdate(removeCircleFromPublicCircles)(id, client.cache);
}

/** Both operations close the screen after a success. After a failure they alert the user, and don't reject. */
export function useEditCircle(id: string, { navigation, route }: ScreenProps<CreateOrEditCircleParams>) {
  const client = useApolloClient();
  const [isSaving, whileSaving] = useBusy();
  const [isDeleting, whileDeleting] = useBusy();

  /** Resolves with the circle's id, or with nothing if it wasn't saved. */
  async function save(state: CircleFormState, opened: CircleFormState) {
    try {
      await whileSaving(() => saveCircle(client, id, state, opened));
      closeScreen(navigation, route);
      return id;
    } catch (failure) {
      void presentKWError(errors.ERROR_SAVING_CIRCLE(failure));
      return undefined;
    }
  }

  async function deleteCircle() {
    if (!(await confirmDeletion())) return;
    try {
      await whileDeleting(() => deleteStoredCircle(client, id));
    } catch (failure) {
      return void presentKWError(errors.ERROR_DELETING_CIRCLE(failure));
    }
    closeScreen(navigation, route);
    route.params?.onDeleteCircle?.(id);
  }

  return { save, isSaving, deleteCircle, isDeleting };
}
