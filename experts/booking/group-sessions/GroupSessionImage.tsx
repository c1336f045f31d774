/*
 * Shows the first picture that hasn't failed to load, trying the session's image, then the
 * expert's, then a generic avatar icon. Each failure is reported to analytics and recorded, and
 * that leads to the next choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/media/picture';
import { buildErrorData, useAnalyticsContext } from '../../widget/analytics';
import { AvatarIcon } from '../../widget/display';
import type { GroupSession } from '../../widget/state';
import { makeStyles } from '../../widget/theme';

const testIds = { sessionImage: 'group-session-image' };

type Props = Pick<GroupSession, 'imageUrl' | 'expert'>;

/** The session's picture, or else the expert's. */
export const GroupSessionImage = Object.assign(
  ({ imageUrl, expert }: Props) => {
    const styles = useStyles();
    const { onAnalyticsEvent } = useAnalyticsContext();
    // Holds URLs and not a flag, so a new `imageUrl` gets its own attempt after an old one has
    // failed.
    const [failed, setFailed] = useState<readonly string[]>([]);
    // Skips empty sources as well as failed ones. If both sources share one URL, a single failure
    // rules out both and the icon is shown.
    const url = [imageUrl, expert?.image?.url].find((source) => source && !failed.includes(source));

    function fail(sessionImageUrl: string, nativeEventError?: string) {
      const message = 'Session image failed to load';
      const metadata = { nativeEventError, sessionImageUrl };
      onAnalyticsEvent(buildErrorData({ message, error: new Error(message), metadata }));
      setFailed((urls) => [...urls, sessionImageUrl]);
    }

    // The key gives each URL a fresh Picture, so nothing from the failed one carries over.
    return (
      <View style={styles.frame}>
        {url ? (
          <Picture
            key={url}
            testID={testIds.sessionImage}
            source={{ uri: url }}
            resizeMode="cover"
            onError={(reason) => fail(url, reason)}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <AvatarIcon size={100} />
        )}
      </View>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ shape }) => ({
  frame: { width: '100%', aspectRatio: shape.mediaAspectRatio, alignItems: 'center', justifyContent: 'center' },
}));
