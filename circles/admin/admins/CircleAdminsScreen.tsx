/*
 * Takes an e-mail address, checks it, and hands it to the onSavePressed callback from the route's
 * params, which does the actual inviting. The button calls alertIfSuspectedEmailMistype with send
 * as its callback, and send moves on to the success screen once the callback is through. The notes
 * on subscription and restrictions appear only when the params ask for them.
 */
import Mail from 'lucide-react-native/icons/mail';
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { useBusy } from '@/common/helpers';
import { ValidatedTextInput } from '@/common/inputs';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, Padding, textStyles } from '@/common/theme';
import { Trans, t } from '@/core/i18n';
import { alertIfSuspectedEmailMistype, validateEmail } from '@/core/validation';
import { InputModalFormGroup, SupportMessage } from '../../inputs/InputModalFormGroup';
import { type CircleAdminsParams, circleAdminsSuccessRoute } from '../../routes';

/** Invites an admin by e-mail. */
export default function CircleAdminsScreen({ navigation, route }: ScreenProps<CircleAdminsParams>) {
  // Without params the screen still renders: both notes stay hidden and there is no callback to
  // call.
  const { onSavePressed, hasSubscription, hasRestrictions } = route.params ?? {};
  const [email, setEmail] = useState('');
  // isSending disables the button during the request, so the same invitation is not sent twice.
  const [isSending, whileSending] = useBusy();

  async function send() {
    // On a falsy result nothing below runs, so the address stays in the field for another try.
    if (!(await whileSending(async () => onSavePressed?.(email)))) return;
    // This screen stays in the stack beneath the success screen, so the field is emptied now for a
    // user who comes back to invite another admin.
    setEmail('');
    Keyboard.dismiss();
    // The user may have left while the request ran, and the success screen would then cover an
    // unrelated one. Its pop(2) also counts on this screen lying directly beneath it.
    if (navigation.isFocused()) navigation.push(...circleAdminsSuccessRoute());
  }

  return (
    <InputModalFormGroup
      title={t('Send Invitation')}
      disabled={isSending || email === '' || validateEmail(email) !== null}
      onSavePress={() => void alertIfSuspectedEmailMistype(email, send)}
    >
      <SupportMessage>
        {t('circle-admin-input-message', {
          defaultValue:
            'Enter the email address below to add Circle Administrators. Administrators you add have the same privileges as the Circle Owner, including the ability to make announcements and remove members (including you). Proceed with caution.',
        })}
      </SupportMessage>
      {hasSubscription && (
        <SupportMessage>
          <Trans
            i18nKey="circle-admin-input-subscription-note"
            defaults="<note>Please Note </note>admins will not be required to pay a subscription fee. Existing members who are already paying a subscription will need to leave the Circle and be re-invited to join as an admin."
            components={{ note: <Text style={styles.note} /> }}
          />
        </SupportMessage>
      )}
      {hasRestrictions && (
        <SupportMessage>
          <Trans
            i18nKey="circle-admin-input-restrictions-note"
            defaults="<note>Please Note </note>Circle admins that you invite do not need to meet the required conditions to join."
            components={{ note: <Text style={styles.note} /> }}
          />
        </SupportMessage>
      )}
      <View style={styles.input}>
        <ValidatedTextInput
          autoFocus
          label={t('Email Address')}
          value={email}
          onChangeText={setEmail}
          trimmed
          autoCapitalize="none"
          autoComplete="off"
          inputMode="email"
          endAdornment={<Mail size={20} color={AppColors.ovraBlue} />}
        />
      </View>
    </InputModalFormGroup>
  );
}

/**
 * The note style reaches the text through Trans, which puts the styled Text in place of the <note>
 * tag in each message.
 */
const styles = StyleSheet.create({
  note: { ...textStyles.bold, color: AppColors.text.dark, textTransform: 'uppercase' },
  input: { padding: Padding.standard },
});
