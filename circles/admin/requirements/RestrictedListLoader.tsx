/*
 * Bridges a requirement row and its select editor: it queries the codes for the field's question,
 * turns them into options and replaces itself with the field modal. Until then it shows a spinner,
 * or a failure with a retry.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldModalRoute } from '@/common/fields';
import { Spinner } from '@/common/loading';
import type { ScreenProps } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';
import { ovraDataset } from '@/graphql/coding';
import type { RestrictedListParams } from '../../routes';
import { buildOptions, getCodeAndSystem } from './listOptions';
import { useRestrictedListCodesQuery } from './requirements.generated';

/** Loads the options of a requirement, and gives way to its editor. */
export default function RestrictedListLoader({ navigation, route }: ScreenProps<RestrictedListParams>) {
  const field = route.params?.field;
  const { code: questionCode, system } = getCodeAndSystem(field?.id);
  // `notifyOnNetworkStatusChange` makes `loading` true again during a refetch, so a retry brings
  // back the spinner.
  const { data, loading, refetch } = useRestrictedListCodesQuery({
    variables: { projectCode: ovraDataset, questionCode, system },
    notifyOnNetworkStatusChange: true,
  });
  const codings = data?.searchCodings;

  // `replace` takes this screen off the stack, so going back from the editor doesn't land on the
  // loader and load again.
  useEffect(() => {
    if (field && codings)
      navigation.replace(...fieldModalRoute({ field: { ...field, options: buildOptions(codings, field.id) } }));
  }, [navigation, field, codings]);

  // A further failure comes back as the query's state.
  const retry = () => void refetch().catch(() => undefined);
  // The spinner also stays once codings have arrived, which covers the moment before the
  // replacement.
  return (
    <View style={styles.screen}>
      {loading || codings ? <Spinner testID="loader" /> : <LoadFailure isPart onRetry={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: AppColors.white },
});
