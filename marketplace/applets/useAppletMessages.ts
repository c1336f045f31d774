import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { detectDataReplicationAccounts, recordConsentDirective, useRequireConsent } from '@/auth';
import { leadingDebounce, tapPause } from '@/common/helpers/debounce';
import { useScreenNavigation } from '@/common/navigation';
import { t } from '@/core/i18n';
import { addUTMParams, openURL } from '@/core/links';
import { errorClient } from '@/core/monitoring';
import { parseUrl } from '@/core/rest/urls';
import { tap } from '@/platform/device/haptics';
import { requestImmunizations } from '@/wearables';
import { getRouteByName, useDeepLinkRouteHandler } from '../routesByName';
import { type AppletMessage, readAppletMessage } from './appletMessage';

/**
 * Handles the page's messages. `onDecision` is called once the user's answer to a consent is stored. By then they may be
 * back on the page.
 */
export function useAppletMessages(onDecision: () => void) {
  const navigation = useScreenNavigation();
  const openRoute = useDeepLinkRouteHandler();
  const [openUrlOnce] = useState(() => leadingDebounce(openURL, tapPause));
  const client = useApolloClient();
  const { requireConsent } = useRequireConsent();

  const askForConsent = useCallback(
    async ({ directive, account, project }: Extract<AppletMessage, { type: 'openConsent' }>) => {
      const record = async (accepted: boolean) => {
        await recordConsentDirective({ directiveId: directive.id, projectId: project }, account, accepted);
        onDecision();
      };
      await requireConsent(
        [
          {
            form: directive.form,
            dataReplicationAccounts: detectDataReplicationAccounts({ destinationAccountId: account, directive }),
            // Users can change their mind about an agreement that they have declined.
            onAccept: () => (['proposed', 'rejected'].includes(directive.status) ? record(true) : undefined),
            onDecline: () => record(false),
          },
        ],
        t('You will lose access to this project if you decline this agreement.'),
        true,
      );
    },
    [requireConsent, onDecision],
  );

  return useCallback(
    async (text: string) => {
      try {
        const message = readAppletMessage(text);
        // The page posts a message for each tap of a double tap, but the first has already opened a screen over it.
        const isCovered = !navigation.isFocused();
        switch (message?.type) {
          case 'deepLink': {
            const route = getRouteByName(message.routeName)?.(message.params);
            if (route && !isCovered) openRoute(route);
            break;
          }
          case 'openUrl': {
            const url = withWebProtocol(message.url);
            if (!parseUrl(url)) throw new Error('A web applet sent an invalid URL');
            openUrlOnce(message.appendUtm ? addUTMParams(url, message.title) : url);
            break;
          }
          case 'openConsent':
            if (!isCovered) await askForConsent(message);
            break;
          case 'hapticFeedback':
            await tap(message.method);
            break;
          case 'localPermissions':
            if (message.requestedPermissions === 'immunizations') await requestImmunizations(client);
            break;
        }
      } catch (failure) {
        errorClient.notify(failure);
      }
    },
    [client, navigation, openRoute, openUrlOnce, askForConsent],
  );
}

/** Forces an HTTP(S) URL, so that a page can't open another app through a custom scheme. */
const withWebProtocol = (url: string) =>
  /^https?:/i.test(url) ? url : `https://${url.replace(/^([a-z][a-z\d+.-]*:)?\/\//i, '')}`;
