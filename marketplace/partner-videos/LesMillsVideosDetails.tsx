/*
 * Plays one partner video, with its title and a scrollable description below the player. The video
 * arrives whole in the route params, so nothing is fetched here. `playbackSource` picks the stream
 * for the platform, and the screen's focus tells the player whether it is covered.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ThemedStatusBar } from '@/common/brand';
import type { ScreenProps } from '@/common/navigation';
import { LoadingVideo } from '@/common/social-ui';
import { AppColors, H3, Margin, P1, Padding } from '@/common/theme';
import { device } from '@/platform/device/device';
import type { VideoDetailsParams } from '../routes';
import { playbackSource } from './partnerVideo';

export default function LesMillsVideosDetails({ route }: ScreenProps<VideoDetailsParams>) {
  // Without params or an item, the four values are undefined and the screen still renders, with no
  // video source and no description card.
  const { title, description, manifests, thumbnails } = route.params?.item ?? {};
  // A screen pushed on top leaves this one mounted. Passing the lost focus to the player pauses
  // it, and it resumes in place on return because the same player is kept.
  const isFocused = useIsFocused();
  // The thumbnail shows at first. The player receives the setter itself, so the value it calls
  // back with becomes the new state.
  const [showThumbnail, setShowThumbnail] = useState(true);
  // Null thumbnails, an empty array and a null `large` all end up as no thumbnail source.
  const poster = thumbnails?.[0]?.large;
  return (
    <View testID="les-mills-video-details" style={styles.screen}>
      <ThemedStatusBar barStyle="light-content" />
      <LoadingVideo
        source={playbackSource(manifests)}
        thumbnailSource={poster ? { uri: poster } : undefined}
        videoThumbnail={{ showThumbnail, onThumbnailPressed: setShowThumbnail }}
        selectedTextTrack={device.os === 'android' ? { type: 'language', value: 'en' } : undefined}
        controls
        isCovered={!isFocused}
        style={styles.video}
      />
      <H3 onDark role="heading" aria-level={2} style={styles.title}>
        {title}
      </H3>
      {Boolean(description) && (
        <ScrollView style={styles.card} contentContainerStyle={styles.cardContent}>
          <P1 onDark style={styles.description}>
            {description}
          </P1>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * A ScrollView grows to fill its parent by default. `flexGrow: 0` keeps the card as tall as its
 * text, and a long description scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.black },
  video: { width: '100%', aspectRatio: 3 / 2 },
  title: { margin: Margin.standard },
  card: {
    flexGrow: 0,
    margin: Margin.standard,
    marginTop: 0,
    borderRadius: 10,
    backgroundColor: AppColors.backgroundDarkGray,
  },
  cardContent: { padding: Padding.standard },
  description: { textAlign: 'justify' },
});
