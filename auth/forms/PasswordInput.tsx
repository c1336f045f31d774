/*
 * Renders a password field with an eye button that shows or hides the text and, on request, a list
 * of the password rules below it. Each edit is kept locally and also handed to the caller's
 * onChangeText; the rule rows are checked against the local copy. The caller's props are spread
 * first, so the settings made here, such as secureTextEntry and passwordRules, win over them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SmallIconButton } from '@/common/buttons';
import { ControlImages } from '@/common/images';
import { ValidatedTextInput, type ValidatedTextInputProps } from '@/common/inputs';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import {
  validateLength,
  validateLowercase,
  validateNoSpace,
  validateNumber,
  validateSpecialChar,
  validateUppercase,
} from '@/core/validation';
import { asTyped } from './CredentialTextInput';
import { PasswordRuleRow } from './PasswordRuleRow';

type Props = ValidatedTextInputProps & {
  /** Shows the password rules, and which of them are met. */
  showRequirements?: boolean;
};

/** The rules for the passwords that iOS suggests. Its parser can't handle the closing bracket, backslash and slash. */
const suggestionRules =
  'minlength: 8; required: lower; required: upper; required: digit; required: [-!"#$%&\'()*,.:;<>?@[^_`{|}~];';

/**
 * onChangeText and testID are taken out because both are changed on the way: a testID of Password
 * becomes Password-Input on the field. A ref stays in the remaining props and so reaches the inner
 * field, which lets a form move the focus there.
 */
export function PasswordInput({ showRequirements, onChangeText, testID, ...props }: Props) {
  // The text is masked until the eye is pressed. The icon shows the current state, while its label
  // names what a press will do.
  const [isVisible, setIsVisible] = useState(false);
  const [password, setPassword] = useState('');
  return (
    <View>
      <ValidatedTextInput
        {...props}
        {...asTyped}
        passwordRules={showRequirements ? suggestionRules : undefined}
        testID={`${testID}-Input`}
        secureTextEntry={!isVisible}
        onChangeText={(text) => {
          setPassword(text);
          onChangeText?.(text);
        }}
        endAdornment={
          <SmallIconButton
            testID="eye-icon-button"
            style={styles.eye}
            icon={isVisible ? ControlImages.buttons.eye : ControlImages.buttons.eyeOff}
            color={AppColors.neutral}
            accessibilityLabel={isVisible ? t('Hide Password') : t('Show Password')}
            onPress={() => setIsVisible(!isVisible)}
          />
        }
      />
      {showRequirements && (
        <View style={styles.rules}>
          {requirements().map(({ text, isKept }) => (
            <PasswordRuleRow key={text} ruleText={text} isValid={isKept(password)} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * A function rather than a constant, so that the texts are translated on each render and not once
 * when the module loads. Each text is also the key of its row, so no two rules may share one.
 */
const requirements = () => [
  {
    text: t('Password must be at least 8 characters long'),
    isKept: validateLength,
  },
  {
    text: t('Uppercase and lowercase characters'),
    // One row stands for two checks and is met only when both return true.
    isKept: (password: string) => validateUppercase(password) && validateLowercase(password),
  },
  { text: t('At least one number'), isKept: validateNumber },
  {
    text: t("A special character (note + and = don't count)"),
    isKept: validateSpecialChar,
  },
  {
    text: t('May not start or end with an empty space'),
    isKept: validateNoSpace,
  },
];

const styles = StyleSheet.create({
  // A 44-point touch target that doesn't make the field taller.
  eye: { padding: 5, margin: -5 },
  rules: { marginTop: 6 },
});
