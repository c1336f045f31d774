/*
 * Fetches the options for the field in the route and then swaps the screen for the field's editor.
 * Until then it shows the loading or failed state, with refetch for another try.
 */
import { useEffect } from 'react';
import { fieldModalRoute } from '@/common/fields';
import type { ScreenProps } from '@/common/navigation';
import { ovraDataset } from '@/graphql/coding';
import { LoadingOrFailed } from '../LoadingOrFailed';
import type { RestrictedListParams } from '../routes';
import { buildOptions, getCodeAndSystem } from './listOptions';
import { useRestrictedListCodesQuery } from './requirements.generated';

/** Loads the options of a requirement, and then replaces itself with the editor. */
export default function RestrictedListLoader({ navigation, route }: ScreenProps<RestrictedListParams>) {
  const field = route.params?.field;
  const { code: questionCode, system } = getCodeAndSystem(field?.id);
  const { data, loading, refetch } = useRestrictedListCodesQuery({
    variables: { projectCode: ovraDataset, questionCode, system },
    notifyOnNetworkStatusChange: true,
  });
  const codings = data?.searchCodings;

  useEffect(() => {
    // Replacing instead of pushing takes the loader out of the history, so going back from the
    // editor doesn't land here and open it again.
    if (field && codings)
      navigation.replace(...fieldModalRoute({ field: { ...field, options: buildOptions(codings, field.id) } }));
  }, [navigation, field, codings]);

  // Counts as loading even once the codings are there, which keeps the spinner up until the editor
  // takes over.
  return <LoadingOrFailed loading={loading || Boolean(codings)} refetch={refetch} spinnerTestID="loader" />;
}
