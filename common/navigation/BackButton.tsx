/*
 * Renders a text button that goes back one step in the navigator around it; navigation comes from
 * React Navigation's context, so the button takes no props and must render beneath a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { LinkButtonBase } from '@/common/brand/buttons';
import { backButtonStyles } from '@/common/brand/headerStyles';
import { tID } from '@/common/brand/tID';
import { t } from '@/core/i18n';

export function BackButton() {
  const navigation = useNavigation();
  return (
    <LinkButtonBase
      title={t('Back')}
      style={backButtonStyles.backButton}
      textStyle={backButtonStyles.backText}
      testID={tID('common.back-button')}
      accessibilityLabel={t('Cancel')}
      onPress={() => navigation.goBack()}
    />
  );
}
