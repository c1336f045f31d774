/*
 * Fills the screen when a circle can't be shown. `accessible` groups both texts into one element,
 * and the alert role with the assertive live region asks screen readers to announce it at once.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { EmptyPostList } from '../post/list/EmptyPostList';

export const MissingCircle = () => (
  <View accessible role="alert" accessibilityLiveRegion="assertive" style={styles.screen}>
    <EmptyPostList
      title={t('This Circle is not available')}
      subtitle={t('It may be private, or it may have been deleted.')}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: Margin.large, backgroundColor: AppColors.white },
});
