/*
 * Draws a text button that returns to the previous screen, using the navigation object from the
 * context, so it must be rendered inside a navigation container.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '@/core/i18n';
import { LinkButtonBase } from './buttons';
import { backButtonStyles } from './headerStyles';
import { tID } from './tID';

export function BackButton() {
  const navigation = useNavigation();
  return (
    <LinkButtonBase
      title={t('#', { defaultValue: 'Back' })}
      style={backButtonStyles.backButton}
      textStyle={backButtonStyles.backText}
      testID={tID('common.back-button')}
      accessibilityLabel={t('#', { defaultValue: 'Cancel' })}
      onPress={() => navigation.goBack()}
    />
  );
}
