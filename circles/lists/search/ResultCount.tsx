/*
 * Tells how many circles a search found, with two placeholder blocks for the number and the word
 * while that is still loading.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ContentLoading } from '@/common/loading';
import { AppColors, fontSizes, Margin, Padding, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';

export function ResultCount({ count, loading }: { count?: number; loading: boolean }) {
  // Compares with `undefined` because 0 is a real count and must show as "0 results". Without a
  // count, such as after a failed search, nothing is drawn.
  if (!loading && count === undefined) return null;
  return (
    <View aria-live="polite" style={styles.box}>
      {loading ? (
        <>
          <ContentLoading style={styles.loadingNumber} />
          <ContentLoading style={styles.loadingWord} />
        </>
      ) : (
        <Text style={styles.text}>
          {t('fc9987d45cabcb48b39fd4a54d20803f', {
            defaultValue_one: '{{resultCount}} result',
            defaultValue_other: '{{resultCount}} results',
            count,
            resultCount: count,
          })}
        </Text>
      )}
    </View>
  );
}

/**
 * The loading blocks are only 18 high, so `minHeight` keeps the box at 48 when the text replaces
 * them.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.half,
    minHeight: 48,
    paddingHorizontal: Padding.standard,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.pillar.borderGray,
  },
  text: { ...textStyles.semibold, ...textStyles.dark, fontSize: fontSizes.xLarge },
  loadingNumber: { width: 38, height: 18, borderRadius: 20 },
  loadingWord: { width: 90, height: 18, borderRadius: 7 },
});
