/*
 * Shows the text for free calls if the price per minute is exactly 0, and otherwise a formatted
 * cost. An expert without pricing counts as not free and also goes to `metadataToCostString`.
 */
import { Text, View } from 'react-native';
import { FreeCallText } from '../display';
import type { Expert } from '../state';
import { metadataToCostString, useTranslation } from '../text';
import { makeStyles } from '../theme';

/** Keeps its height without an expert. */
export function ExpertPrice({ expert, testID }: { expert: Expert | null; testID: string }) {
  const { t, formatPrice } = useTranslation();
  const styles = useStyles();
  const blockSize = expert?.account?.schedulingBlockSize;
  return (
    <View testID={testID} style={styles.row}>
      {expert?.pricing?.costPerMinute === 0 && <FreeCallText />}
      {expert && expert.pricing?.costPerMinute !== 0 && (
        <Text style={styles.price}>{metadataToCostString({ expertiseSource: expert, blockSize, t, formatPrice })}</Text>
      )}
    </View>
  );
}

/**
 * The minimum height holds the place of the price while the row is empty.
 */
const useStyles = makeStyles(({ palette, typography }) => ({
  row: { minHeight: 26, alignItems: 'center', justifyContent: 'center' },
  price: { ...typography.body, color: palette.black.main, textAlign: 'center' },
}));
