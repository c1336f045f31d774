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

export function PasswordInput({ showRequirements, onChangeText, testID, ...props }: Props) {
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
            accessibilityLabel={
              isVisible
                ? t('941ed970342a3a14cd20351d15f054bd', { defaultValue: 'Hide Password' })
                : t('6dfc77a11e4ea848d807b5365dd43d74', { defaultValue: 'Show Password' })
            }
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

const requirements = () => [
  {
    text: t('db062c37c4979b52840c9f9a74003c52', { defaultValue: 'Password must be at least 8 characters long' }),
    isKept: validateLength,
  },
  {
    text: t('ce311d93d7db357d68ad1e07b24e2d76', { defaultValue: 'Uppercase and lowercase characters' }),
    isKept: (password: string) => validateUppercase(password) && validateLowercase(password),
  },
  { text: t('bf278aebdfe20668db66db831e3bb0a1', { defaultValue: 'At least one number' }), isKept: validateNumber },
  {
    text: t('739c771efc72ea0f92acca10dd0b1c57', { defaultValue: "A special character (note + and = don't count)" }),
    isKept: validateSpecialChar,
  },
  {
    text: t('48b6677a000ebb604f39bbbce4fa8fa0', { defaultValue: 'May not start or end with an empty space' }),
    isKept: validateNoSpace,
  },
];

const styles = StyleSheet.create({
  // A 44-point touch target that doesn't make the field taller.
  eye: { padding: 5, margin: -5 },
  rules: { marginTop: 6 },
});
