import { useNavigation } from '@react-navigation/native';
import { LinkButtonBase } from '@/common/brand/buttons';
import { backButtonStyles } from '@/common/brand/headerStyles';
import { tID } from '@/common/brand/tID';
import { t } from '@/core/i18n';

export function BackButton() {
  const navigation = useNavigation();
  return (
    <LinkButtonBase
      title={t('0557fa923dcee4d0f86b1409f5c2167f', { defaultValue: 'Back' })}
      style={backButtonStyles.backButton}
      textStyle={backButtonStyles.backText}
      testID={tID('common.back-button')}
      accessibilityLabel={t('ea4788705e6873b424c65e91c2846b19', { defaultValue: 'Cancel' })}
      onPress={() => navigation.goBack()}
    />
  );
}
