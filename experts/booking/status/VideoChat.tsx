/*
 * Builds the address of the video page and opens it from an effect, on mount and again when the
 * button is pressed. The button doesn't open anything itself: it raises a counter that the effect
 * depends on. A failed opening is reported to analytics and leaves the step on screen, so the user
 * can press again.
 */
import { useEffect, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { openPopUp } from '@/platform/device/links';
import { buildErrorData, useAnalyticsContext } from '../../widget/analytics';
import { useEnvironment } from '../../widget/client';
import { DialogContent, FormStep, FormStepHero } from '../../widget/dialog';
import { useTranslation } from '../../widget/text';
import { Button, makeStyles } from '../../widget/theme';
import { ConnectVideo } from '../drawings';
import { openWebPage } from '../openWebPage';

type Props = {
  roomName: string;
  /** The credential of the video room. */
  token: string;
  conversationId: string;
  account?: string;
};

/** Opens the video page in a browser. */
export function VideoChat({ roomName, token, conversationId, account }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { onAnalyticsEvent } = useAnalyticsContext();
  const { targetCdnHost } = useEnvironment();
  // Only the change matters, not the number: going from 0 to 1 reruns the effect although `url` is
  // the same.
  const [openings, setOpenings] = useState(0);
  // URLSearchParams escapes the values, and spreading a falsy `account` adds no key; passing
  // undefined directly would produce `account=undefined`.
  const query = new URLSearchParams({ roomName, token, conversationId, ...(account && { account }) });
  const url = `${targetCdnHost}/latest/video.html?${query}`;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each press of the button opens the page again
  useEffect(() => {
    // The effect also runs when `onAnalyticsEvent` gets a new identity, so that callback must stay
    // stable between renders or the page would open again.
    openWebPage(url, openPopUp).catch((error: unknown) =>
      onAnalyticsEvent(buildErrorData({ error, message: 'Failed to open video chat URL' })),
    );
  }, [url, openings, onAnalyticsEvent]);

  return (
    <FormStep testID="connect-widget-video-chat-step">
      <ScrollView contentContainerStyle={styles.page}>
        <FormStepHero title={t('screeShareVideo', { defaultValue: 'Screen Share / Video' })} icon={<ConnectVideo />} />
        <DialogContent style={styles.content}>
          <Text style={styles.text}>
            {t('newBrowser', { defaultValue: 'Your video chat will be opened in a new browser window' })}
          </Text>
          <Button
            title={t('openAgain', { defaultValue: 'Open again' })}
            onPress={() => setOpenings((count) => count + 1)}
          />
        </DialogContent>
      </ScrollView>
    </FormStep>
  );
}

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  page: { flexGrow: 1 },
  content: { alignItems: 'center' },
  text: {
    ...typography.body,
    ...typography.fontWeightBold,
    color: palette.black.main,
    textAlign: 'center',
    marginBottom: spacing(2.5),
  },
}));
