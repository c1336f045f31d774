import { StyleSheet, View } from 'react-native';
import { SmallIconButton } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { AppColors, H7, Margin, Size, useCurrentTheme } from '@/common/theme';
import { t } from '@/core/i18n';
import { isRightToLeft } from '@/platform/layoutDirection';

export type PagingProps = {
  onPrevPress: () => void;
  onNextPress: () => void;
  prevButtonTestId?: string;
  nextButtonTestId?: string;
};

interface Props extends PagingProps {
  title: string;
  prevEnabled: boolean;
  nextEnabled: boolean;
  titleTestId?: string;
}

export function PagingHeader({
  title,
  prevEnabled,
  nextEnabled,
  onPrevPress,
  onNextPress,
  titleTestId,
  prevButtonTestId,
  nextButtonTestId,
}: Props) {
  const { primaryColor } = useCurrentTheme();
  const { left, right } = CommonImages.navigation.chevron;
  const [previous, next] = isRightToLeft() ? [right, left] : [left, right];
  const look = (isEnabled: boolean) =>
    ({
      shouldDebounce: false,
      size: Size.xl,
      resizeMode: 'contain',
      disabled: !isEnabled,
      color: isEnabled ? primaryColor : AppColors.disabledText,
      style: styles.button,
    }) as const;
  return (
    <View style={styles.row}>
      <SmallIconButton
        {...look(prevEnabled)}
        icon={previous}
        onPress={onPrevPress}
        testID={prevButtonTestId}
        accessibilityLabel={t('721900c7049aad6ed26f55393455cef0', { defaultValue: 'Prev Page' })}
      />
      <H7 testID={titleTestId}>{title}</H7>
      <SmallIconButton
        {...look(nextEnabled)}
        icon={next}
        onPress={onNextPress}
        testID={nextButtonTestId}
        accessibilityLabel={t('d4b6f9185273f54f5b467d6410acf827', { defaultValue: 'Next Page' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Margin.medium,
  },
  // Its colour says that a button is disabled.
  button: { opacity: 1 },
});
