/*
 * Hosts the coaching view inside the safe area, leaving out the top edge because the navigation
 * header is shown there.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import type { CircleCoachingParams } from '../routes';
import { CircleCoaching } from './CircleCoaching';

/**
 * Without a circle in the route's parameters, only the empty white background is rendered.
 */
export default function CircleCoachingScreen({ route: { params } }: ScreenProps<CircleCoachingParams>) {
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      {params?.circle && <CircleCoaching circle={params.circle} onUnmount={params.onUnmount} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });
