import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import type { CircleListParams } from '../routes';
import { RecommendedCircles } from './recommendations/RecommendedCircles';
import { PublicCirclesList } from './search/PublicCirclesList';
import { UsersCircles } from './UsersCircles';

export default function CirclesListScreen({ route }: ScreenProps<CircleListParams>) {
  const { circleListType: type, autoFocus } = route.params ?? {};
  return (
    <View style={styles.screen}>
      {(type === 'public' || type === 'featured') && <PublicCirclesList autoFocus={autoFocus === true} />}
      {type === 'user' && <UsersCircles />}
      {type === 'recommended' && <RecommendedCircles />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });
