import { Header, type StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { defaultHeaderOptions } from '@/common/headers';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, Margin } from '@/common/theme';
import type { PostDetailsParams } from '../routes';

/** The screen adds the title, so that its code loads with the screen's. */
export const postDetailsNavigationOptions = ({ route }: ScreenProps<PostDetailsParams>): StackNavigationOptions => ({
  ...defaultHeaderOptions,
  headerShown: true,
  // The header's height would otherwise have to include the status bar's.
  header: (props) => (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeArea}>
      <Header {...props} />
    </SafeAreaView>
  ),
  headerStatusBarHeight: 0,
  headerStyle: [defaultHeaderOptions.headerStyle, { height: (route.params?.isComment ? 44 : 60) + Margin.standard }],
  headerBackTestID: 'header-back-button',
  title: '',
  // An empty heading would get the focus on web, and drop it when the screen replaces it.
  headerTitle: () => null,
});

const styles = StyleSheet.create({ safeArea: { backgroundColor: AppColors.white } });
