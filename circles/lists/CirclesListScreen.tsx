/*
 * Shows one list of circles, chosen by the route's type. Public and featured share the searchable
 * list, and the user's own circles and the recommendations have components of their own. The type
 * decides alone, so the screen holds no state.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { getAuthUserId } from '@/core/store';
import { reloadOnOpen } from '@/graphql/client';
import type { CircleListParams } from '../routes';
import { listedMyCircles } from './queries/cachedLists';
import { RecommendedCircles } from './recommendations/RecommendedCircles';
import { CirclesListDetails } from './row/CirclesListDetails';
import { PublicCirclesList } from './search/PublicCirclesList';

export default function CirclesListScreen({ route }: ScreenProps<CircleListParams>) {
  // Without params no type matches, and the screen stays blank.
  const { circleListType: type, autoFocus } = route.params ?? {};
  return (
    <View style={styles.screen}>
      {(type === 'public' || type === 'featured') && <PublicCirclesList autoFocus={autoFocus === true} />}
      {type === 'user' && <UsersCircles />}
      {type === 'recommended' && <RecommendedCircles />}
    </View>
  );
}

function UsersCircles() {
  const query = listedMyCircles.useQuery(getAuthUserId(), reloadOnOpen());
  // After the user has joined a circle, its cached record lacks some of this query's fields, so the list reloads. Show
  // the previous rows until then.
  const data = query.data ?? query.previousData;
  // Clearing `fetchMore` leaves the rows component no way to request another page. The spread
  // keeps the loading and error state of the query.
  return <CirclesListDetails query={{ ...query, fetchMore: undefined }} connection={data?.user?.circlesConnection} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });
