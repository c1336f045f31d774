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
  const showLabels = [
    t('233cb240033cf8c0694a265cc860972a', { defaultValue: 'Show English audios' }),
    t('d7cd103dd6a1ec52ef54119eac296103', { defaultValue: 'Show Spanish audios' }),
  ];
  return (
    <ScrollView style={styles.screen}>
      <MeditationIntroduction />
      <View style={styles.tracks}>
        <SegmentedControl
          labels={[
            t('78463a384a5aa4fad5fa73e2f506ecfc', { defaultValue: 'English' }),
            t('cb5480c32e71778852b08ae1e8712775', { defaultValue: 'Spanish' }),
          ]}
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
