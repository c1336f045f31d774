/*
 * Puts a support button at the right of a screen's header, either for a support request that may
 * open a chat or for an e-mail only. Both hooks hand the navigation a render function that closes
 * over the user name, so their effects run again whenever the name changes. Without that, a
 * request would carry an outdated name.
 */
import { useLayoutEffect } from 'react';
import { HeaderButtons, Item } from '@/common/headers';
import type { ScreenNavigation } from '@/common/navigation';
import { Analytics } from '@/core/analytics';
import { t } from '@/core/i18n';
import { generateSupportEmail, type SupportEmailType, type SupportType } from '@/core/support';
import { type SupportContext, useSupportRequest } from './useSupportRequest';

type SupportProps = { supportType: SupportType; context?: SupportContext; onPress?: () => void };

/**
 * A given `onPress` replaces the support request entirely, and `context` is then unused.
 */
export function SupportHeaderLink({ supportType, context, onPress }: SupportProps) {
  const { openSupport, loading } = useSupportRequest(supportType);
  return (
    <HeaderButtons>
      <Item
        title={t('support-request-title', { defaultValue: 'Support' })}
        testID="header-support-button"
        disabled={loading}
        onPress={onPress ?? (() => openSupport(context))}
      />
    </HeaderButtons>
  );
}

/** Adds a support link to the screen's header. The request includes the user name typed so far. */
export function useSupportInHeader(navigation: ScreenNavigation, supportType: SupportType, username: string) {
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <SupportHeaderLink supportType={supportType} context={{ username }} />,
    });
  }, [navigation, supportType, username]);
}

type Help = { emailType: SupportEmailType; emailSent: string; testID: string };

/** For screens whose support is by e-mail only. */
export function useHelpInHeader(
  navigation: ScreenNavigation,
  username: string | undefined,
  { emailType, emailSent, testID }: Help,
) {
  // The fields of `Help` are separate dependencies, so a caller may pass a new object literal on
  // each render without setting the header again.
  useLayoutEffect(() => {
    async function askForHelp() {
      // The event follows the e-mail call, so nothing is tracked if that call rejects.
      await generateSupportEmail(emailType, { username });
      void Analytics.track(emailSent);
    }
    navigation.setOptions({
      headerRight: () => (
        <HeaderButtons>
          <Item title={t('Help')} testID={testID} onPress={askForHelp} />
        </HeaderButtons>
      ),
    });
  }, [navigation, username, emailType, emailSent, testID]);
}
