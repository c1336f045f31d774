/*
 * Shows the expert's short biography with either a prompt or the selected time and its cost. The
 * discount comes from one hook in two parts: `rate` appears next to a selected time, and
 * `description` below the biography, with or without a selection. For an expert with a discount,
 * the cost line leaves out its own figure, so that it doesn't compete with `rate`.
 */
import { Text, View, type ViewProps } from 'react-native';
import { FreeCallText, MiniBio } from '../../widget/display';
import type { Expert } from '../../widget/state';
import { metadataToCostString, useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { isExpertWithDiscount, useDiscountedRate } from '../prices';
import type { Slot } from './slotDays';

const testIds = {
  placeholder: 'schedule-picker-slot-time-placeholder',
  time: 'schedule-picker-slot-time',
  cost: 'schedule-picker-cost',
};

interface Props extends Omit<ViewProps, 'children'> {
  expert: Expert;
  selection?: Slot;
}

/** The expert, with the selected time and its price. */
export const SelectionBanner = Object.assign(
  ({ expert, selection, style, ...props }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    // Called even without a selection, because hooks must run in the same order on each render.
    const { rate, description } = useDiscountedRate(expert, { offset: 10 });
    return (
      <View {...props} style={[styles.banner, style]}>
        <MiniBio
          expertiseSourceData={expert}
          size={80}
          // The user has read the biography on the step before, and needs the room for the times.
          bioLines={3}
          avatarStyle={styles.avatar}
          extraProfileData={
            <View style={styles.selection}>
              {selection ? (
                <>
                  <TimeAndCost expert={expert} slot={selection} />
                  {rate}
                </>
              ) : (
                <Text testID={testIds.placeholder} style={styles.text}>
                  {t('timeSlotPlaceholderText', { defaultValue: 'Choose a time below' })}
                </Text>
              )}
            </View>
          }
        />
        {description && <View style={styles.description}>{description}</View>}
      </View>
    );
  },
  { testIds },
);

/**
 * The cost line appears only if the price is a number. The type is tested because 0 is a valid
 * price: a plain truth test would hide the line of a free call. Above 0, an expert with a discount
 * gets just the "Cost:" label here, and the banner puts `rate` right after it.
 */
function TimeAndCost({ expert, slot }: { expert: Expert; slot: Slot }) {
  const { t, formatDate, formatPrice } = useTranslation();
  const styles = useStyles();
  // May be undefined, and is passed on as such.
  const blockSize = expert.account?.schedulingBlockSize;
  const costPerMinute = expert.pricing?.costPerMinute;
  // JSX drops the line breaks after the labels, so each needs an explicit space before its value.
  return (
    <>
      <Text testID={testIds.time} style={styles.text}>
        {t('timeIndicator', { defaultValue: 'Time:' })}{' '}
        <Text style={styles.value}>{formatDate(slot.startTime, 'P p')}</Text>
      </Text>
      {typeof costPerMinute === 'number' && (
        <Text testID={testIds.cost} style={styles.text}>
          {t('costIndicator', { defaultValue: 'Cost:' })}{' '}
          {costPerMinute === 0 ? (
            <FreeCallText />
          ) : (
            !isExpertWithDiscount(expert) &&
            metadataToCostString({ expertiseSource: expert, blockSize, t, formatPrice })
          )}
        </Text>
      )}
    </>
  );
}

/**
 * `selection` holds the prompt at first and the time with its cost later, which is why its height
 * is fixed from below.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  banner: { borderTopWidth: 1, borderColor: palette.divider, backgroundColor: palette.grey[200] },
  avatar: { borderWidth: 3, borderColor: 'white' },
  // Reserves two lines, so that the list below doesn't move when the first time is selected.
  selection: { minHeight: 42 },
  text: { ...typography.body, color: palette.black.main },
  value: typography.fontWeightMedium,
  description: { alignItems: 'center', paddingHorizontal: spacing(1.5), paddingBottom: spacing(1.5) },
}));
