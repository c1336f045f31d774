import { View } from 'react-native';
import { BrandHeader, BrandScreen, BrandText } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { t } from '@/core/i18n';

/** For somebody who is signed in but takes part in no project yet: an invitation link leads on. */
export function NoProjectsScreen() {
  const { appName, styles } = useAppConfig().brand;
  return (
    <BrandScreen>
      <BrandHeader />
      <View style={styles.NoProjectsScreen?.wrapper}>
        <View style={styles.NoProjectsScreen?.heading}>
          <BrandText variant="heading" accessibilityRole="header">
            {t('#', { defaultValue: 'Welcome' })}
          </BrandText>
          <BrandText variant="subHeading2">{t('#', { defaultValue: 'to {{appName}}', appName })}</BrandText>
        </View>
        <View style={styles.NoProjectsScreen?.content}>
          <BrandText variant="subHeading1">{t('#', { defaultValue: 'One more thing..' })}</BrandText>
          <BrandText variant="subHeading2">
            {t('#', { defaultValue: 'Looks like you need to complete the invitation.' })}
          </BrandText>
          <BrandText variant="subHeading2">
            {t('#', { defaultValue: 'Please check your email for the invitation and follow the link provided.' })}
          </BrandText>
        </View>
      </View>
    </BrandScreen>
  );
}
