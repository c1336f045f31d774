/*
 * Loads the signed-in user and then shows the form that creates a circle. The loader hands the
 * user on as the form's creator, whose profile is also checked before a public circle is created.
 * The outcome of `create`, a circle id or undefined, goes back to the form as the result of
 * `handleSave`.
 */
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { reloadOnOpen } from '@/graphql/client';
import { type UserQueryQuery, useUserQueryQuery } from '@/graphql/mainApiDocuments.generated';
import { LoadingOrFailed } from '../../LoadingOrFailed';
import { checkUserImageAndDescription } from '../../membership/checkUserImageAndDescription';
import { type CreateOrEditCircleParams, prepublishedCircleAdminsRoute } from '../../routes';
import { useSocialRouter } from '../../socialRouter';
import { CircleFormAdminsRow } from '../admins/CircleFormAdminsRow';
import { CircleForm } from '../form/CircleForm';
import type { CircleFormState } from '../form/circleFormState';
import { useCreateCircle } from './useCreateCircle';

type Screen = ScreenProps<CreateOrEditCircleParams>;

export function CreateCircleLoader(screen: Screen) {
  const { data, ...query } = useUserQueryQuery({
    ...reloadOnOpen(),
    variables: { userId: getAuthUserId() },
    notifyOnNetworkStatusChange: true,
  });
  // The user is checked before the query's state, so a reload that is running or has failed
  // doesn't unmount the form while there is still data.
  return data?.user ? <CreateCircleScreen {...screen} currentUser={data.user} /> : <LoadingOrFailed {...query} />;
}

function CreateCircleScreen({ currentUser, ...screen }: Screen & { currentUser: NonNullable<UserQueryQuery['user']> }) {
  const router = useSocialRouter();
  const { create, isCreating } = useCreateCircle(screen);

  /**
   * A public circle needs an owner with a complete profile. If the user doesn't complete theirs, the promise stays
   * pending.
   */
  const save = (state: CircleFormState) =>
    new Promise<string | undefined>((resolve) => {
      // Settles the promise with the outcome of `create`. For a public circle this is passed on as
      // a callback, so it can run much later, when the user has updated the profile.
      const createNow = async () => resolve(await create(state));
      // A private circle skips the profile check.
      if (!state.isPublic) return void createNow();
      void checkUserImageAndDescription(currentUser, createNow, () =>
        router.routeToEditProfile({ requestPictureAndSummary: true, onCompleteUpdate: createNow }),
      );
    });

  return (
    <CircleForm
      actionTitle={t('publish-circle', { defaultValue: 'Publish Circle' })}
      creator={currentUser}
      isPaid={Boolean(screen.route.params?.stripeConnectAccountId)}
      handleSave={save}
      isSaving={isCreating}
    >
      <CircleFormAdminsRow onPress={() => screen.navigation.push(...prepublishedCircleAdminsRoute())} />
    </CircleForm>
  );
}
