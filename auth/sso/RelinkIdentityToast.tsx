/*
 * Tells the user that their login at an account's identity provider has expired, and offers to
 * sign in there again. The large button starts the linking flow and closes the toast at once,
 * while the small one only closes it. The component keeps no state: the toast's host supplies the
 * id and the function that removes it.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SmallIconButton, ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { AppColors, Margin, P1, textStyles } from '@/common/theme';
import { type HostedToastProps, Toast } from '@/common/toast';
import { t } from '@/core/i18n';
import { attemptToLinkIdentity } from '../session/singleSignOn';

/**
 * The account's `id` is used for the lookup, and its `name` is only shown.
 */
type Props = HostedToastProps & { account: { id: string; name: string } };

export function RelinkIdentityToast({ account, ...hosted }: Props) {
  // Follows changes of the window's size, so the card keeps a standard margin on both sides of a
  // narrow window and stops growing at a width of 480.
  const { width } = useWindowDimensions();
  // `removeToast` is optional, and without it closing does nothing.
  const close = () => hosted.removeToast?.(hosted.id ?? '');
  return (
    <Toast {...hosted} animationType="slide">
      <View style={[styles.card, { width: Math.min(width - 2 * Margin.standard, 480) }]}>
        <View style={styles.message}>
          <P1 onDark style={styles.text}>
            <Text style={textStyles.bold}>
              {t('found-expired-identity-title', {
                defaultValue: 'Your {{name}} login has expired.',
                name: account.name,
              })}
            </Text>{' '}
            {t('found-expired-identity-body', {
              defaultValue: 'You may lose access to some resources. Sign in again to regain access.',
            })}
          </P1>
          <SmallIconButton
            icon={CommonImages.buttons.close}
            size={20}
            color={AppColors.white}
            accessibilityLabel={t('dismiss-relink-identity-toast', { defaultValue: 'Dismiss' })}
            accessibilityHint={t('dismiss-relink-identity-toast-hint', {
              defaultValue: 'Dismiss login has expired notice',
            })}
            onPress={close}
          />
        </View>
        <ZQButton
          type={ZQButtonType.outlined}
          size={ZQButtonSize.lg}
          title={t('continue-to-sigin-in-with-account', {
            defaultValue: 'Sign In With {{account}}',
            account: account.name,
          })}
          style={styles.button}
          onPress={() => {
            // Not awaited, because the flow lasts until the user has finished with the login page.
            // It presents its own failures and resolves to false, so its result can be ignored
            // here.
            void attemptToLinkIdentity(account.id);
            close();
          }}
        />
      </View>
    </Toast>
  );
}

/**
 * `flex: 1` gives the text the width that the close button leaves over, so a long message wraps
 * instead of pushing the button out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: Margin.medium, padding: Margin.standard, borderRadius: 12, backgroundColor: AppColors.neutral },
  message: { flexDirection: 'row', alignItems: 'flex-start', gap: Margin.medium },
  text: { flex: 1 },
  // A long account name may wrap to a second line.
  button: { height: 'auto', minHeight: 44, paddingVertical: Margin.half, paddingHorizontal: Margin.half },
});
