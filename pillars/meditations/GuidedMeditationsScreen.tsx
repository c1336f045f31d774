/*
 * Shows all guided meditations below their introduction, with a control that switches between the
 * English and the Spanish playlist. The chosen segment is the screen's only state. Switching
 * replaces the rows and doesn't touch the player.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppColors, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { SegmentedControl } from '@/platform/views/segmentedControl';
import { MeditationIntroduction } from './MeditationIntroduction';
import { englishPlaylistData, spanishPlaylistData } from './playlists';
import { TrackList } from './TrackList';

export default function GuidedMeditationsScreen() {
  const [index, setIndex] = useState(0);
  // Read by screen readers in place of the short labels. The order has to match that of the
  // labels, since segmentProps looks them up by index.
  const showLabels = [t('Show English audios'), t('Show Spanish audios')];
  return (
    <ScrollView style={styles.screen}>
      <MeditationIntroduction />
      <View style={styles.tracks}>
        <SegmentedControl
          labels={[t('English'), t('Spanish')]}
          segmentProps={(segment) => ({ accessibilityLabel: showLabels[segment] })}
          selectedIndex={index}
          onChange={setIndex}
          color={AppColors.pillar.mindful}
        />
        <TrackList tracks={index === 0 ? englishPlaylistData : spanishPlaylistData} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  tracks: { padding: ZQSpacing.l },
});
