/*
 * Fills a dashboard row that has loaded without circles: a heart in a ring, the message of the
 * row, a fixed hint and a button that opens the list of circles to browse.
 */
import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, B3, H6, Margin, Padding, textStyles } from '@/common/theme';
import { useCirclesListRoute } from '../row/useCircleRoutes';

/**
 * Just the message differs between rows. The hint and the button's target are the same, even in
 * the user's own row.
 */
export function EmptyCirclesRow({ emptyMessage }: { emptyMessage: string }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.panel}>
      <View style={styles.ring}>
        <Heart size={26} color={AppColors.errorGray} />
      </View>
      <H6 style={textStyles.centerAlign}>{emptyMessage}</H6>
      <B3 style={textStyles.centerAlign}>
        {formatMessage({ id: 'qL/b//', defaultMessage: 'Browse Circles now to find one that matches your interests!' })}
      </B3>
      <ZQButton
        type={ZQButtonType.text}
        size={ZQButtonSize.lg}
        tintColor={AppColors.ovraBlue}
        title={formatMessage({ id: 'PKkJDv', defaultMessage: 'Browse Circles' })}
        shouldDebounce={false}
        onPress={useCirclesListRoute()}
      />
    </View>
  );
}

/**
 * The ring's radius is half its width, 56 / 2 = 28, which makes the square a circle. Change them
 * together.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: Margin.small, paddingHorizontal: Padding.large, paddingTop: Padding.standard },
  ring: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: Margin.small,
    borderRadius: 28,
    borderWidth: 2,
    borderColor: AppColors.errorGray,
  },
});
