/*
 * Plays one educational video, chosen by the route's parameters, in an embedded player. The ID is
 * checked before a URL is built from it; the player then gets both that URL and an HTML page that
 * frames it. If the ID doesn't pass, no player is mounted, and the user sees a message while the
 * error is reported.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, P1, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { EmbeddedPlayer } from '@/platform/views/embeddedPlayer';
import type { EducationalVideoParams } from '../routes';
import { onShouldStartLoadWithRequest, playerHtml } from './playerPage';
import { isVideoId, videoUrl } from './videoSite';

export default function EducationalVideoScreen({ route }: ScreenProps<EducationalVideoParams>) {
  // Missing parameters become empty strings. An empty ID fails the check, which wants exactly
  // eleven characters, so it ends in the error view.
  const { youtubeVideoId = '', videoName = '' } = route.params ?? {};
  // The ID can come from a web page, and becomes part of a URL.
  const url = isVideoId(youtubeVideoId) ? videoUrl(youtubeVideoId, videoName) : undefined;
  return (
    <SafeAreaView edges={['left', 'right']} style={styles.screen}>
      {url ? (
        <EmbeddedPlayer
          url={url}
          html={playerHtml(url)}
          title={t('videoPlayerId', { ns: 'ovraapps-social', defaultValue: 'Video player' })}
          onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
        />
      ) : (
        <InvalidVideo />
      )}
    </SafeAreaView>
  );
}

function InvalidVideo() {
  // The empty dependency list reports once per mount, not again on each render.
  useEffect(() => errorClient.notify(new Error('The video screen was opened with an invalid video ID')), []);
  return (
    <P1 onDark role="alert" accessibilityLiveRegion="assertive" style={textStyles.centerAlign}>
      {t('The video could not be loaded.')}
    </P1>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center', backgroundColor: AppColors.black } });
