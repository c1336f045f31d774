/*
 * Shows a spinner beside a translated line of text for a post whose status is still open, and puts
 * the post's id into the test id so that one row can be found among many.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import { colors, fontSize, spacing } from '@/common/theme/socialTokens';
import { t } from '@/core/i18n';

export const PostProcessingFooter = ({ post }: { post: { id: string } }) => (
  <View testID={`post-scanning-container-${post.id}`} style={styles.row}>
    <Spinner color={colors.primary} />
    <Text style={styles.text}>{t('post-processing', { defaultValue: 'Scanning for viruses' })}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing._3 },
  text: { fontSize: fontSize.med, color: colors.text2 },
});
