/*
 * Explains in a panel with a lock why a circle's content isn't shown. The flags choose two texts:
 * the first names the kind of circle or says that the user can't join, and the second points to
 * the requirements or to membership.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, Text, View } from 'react-native';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, Margin, textStyles } from '@/common/theme';

/**
 * `userMeetsRestrictions` matters only for a subscription circle with restrictions. If it is left
 * out, the requirements count as not met.
 */
type Props = {
  isSubscription?: boolean;
  hasRestrictions?: boolean;
  userMeetsRestrictions?: boolean;
};

/** Shown instead of content that only the circle's members may see. */
export function CircleEmptyState({ isSubscription = false, hasRestrictions, userMeetsRestrictions = false }: Props) {
  // Stays above the early return, because hooks must run in the same order on each render.
  const { formatMessage } = useIntl();
  // An open circle gets no panel, whatever `userMeetsRestrictions` says.
  if (!isSubscription && !hasRestrictions) return null;
  return (
    <View testID="empty-state-component" style={styles.panel}>
      <Lock size={48} color={AppColors.errorGray} />
      <Text style={styles.primary}>
        {!isSubscription
          ? formatMessage({ id: '/0dmck', defaultMessage: 'This is a restricted Circle' })
          : hasRestrictions && !userMeetsRestrictions
            ? formatMessage({
                id: '1APmHc',
                defaultMessage: 'You do not meet the requirements to join this subscription Circle',
              })
            : formatMessage({ id: 'UzSc0+', defaultMessage: 'This is a subscription Circle' })}
      </Text>
      <Text style={styles.secondary}>
        {hasRestrictions
          ? formatMessage({ id: 'DHj6no', defaultMessage: 'View the about section to view requirements' })
          : formatMessage({ id: 'k0FJa0', defaultMessage: 'Only members of this Circle can view this content' })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: Margin.half, padding: Margin.large },
  primary: {
    ...textStyles.regular,
    color: AppColors.text.gray,
    fontSize: 16,
    fontWeight: '500',
    textAlign: 'center',
  },
  secondary: { ...textStyles.regular, color: AppColors.text.gray, fontSize: 10, lineHeight: 16, textAlign: 'center' },
});
