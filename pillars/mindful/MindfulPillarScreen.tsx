/*
 * Shows the mindful pillar: the shared minutes screen, with a first tile that leads to the guided
 * meditations and a short playlist below the day's entries. It also ties the audio player to the
 * log. The player and its set-up flag come from a context, so several open screens share them, and
 * the listener for the end of the queue turns the seconds it receives into an entry.
 */
import { useEffect } from 'react';
import { useStableCallback } from '@/common/helpers';
import { CommonImages } from '@/common/images';
import type { ScreenProps } from '@/common/navigation';
import { MindfulPillarTheme, withThemeProvider } from '@/common/theme';
import { ExtraType, MindfulType } from '@/graphql/coding';
import { useGuidedMeditationContext } from '../meditations/GuidedMeditationProvider';
import { InitialPlaylist } from '../meditations/InitialPlaylist';
import { MeditationIntroduction } from '../meditations/MeditationIntroduction';
import { initialPlaylistData } from '../meditations/playlists';
import { MinutesPillarScreen } from '../minutes/MinutesPillarScreen';
import { useAddMinutes } from '../minutes/useMinutesEntries';
import { guidedMeditationsScreenRoute, type PillarParams } from '../routes';
import { mindfulPillar } from './mindfulPillar';

const meditating = { code: '003', display: MindfulType.Meditating };

function MindfulPillarScreen({ navigation, route }: ScreenProps<PillarParams>) {
  useMeditationLog();
  return (
    <MinutesPillarScreen
      minutesPillar={mindfulPillar}
      route={route}
      testID="MindfulPillarScrollContainer"
      firstTile={{
        title: ExtraType.Guided,
        image: CommonImages.tiles.pillarGraphics.guidedMeditations,
        onPress: () => navigation.push(...guidedMeditationsScreenRoute()),
      }}
    >
      <MeditationIntroduction testID="AudioPlaylistSection">
        <InitialPlaylist testID="Initial guided meditation playlist" data={initialPlaylistData} />
      </MeditationIntroduction>
    </MinutesPillarScreen>
  );
}

/** Adds an entry for each meditation that plays to its end, even if this screen has closed by then. */
function useMeditationLog() {
  const { isTrackPlayerSetup, setupGuidedMeditationsPlayer, addPlaybackQueueEndedListener } =
    useGuidedMeditationContext();
  const addMinutes = useAddMinutes(mindfulPillar);
  // The effect below depends on this function, so a new one at each render would run the effect
  // again.
  const logMeditation = useStableCallback((seconds: number) => {
    // A meditation that ends at position zero adds nothing.
    if (seconds > 0) void addMinutes(seconds, meditating);
  });
  // No clean-up is returned, so the listener outlives the screen. The flag keeps a second screen
  // from adding another one, which would log the same meditation twice.
  useEffect(() => {
    // Another screen has already added its listener.
    if (isTrackPlayerSetup) return;
    setupGuidedMeditationsPlayer();
    addPlaybackQueueEndedListener(logMeditation);
  }, [isTrackPlayerSetup, setupGuidedMeditationsPlayer, addPlaybackQueueEndedListener, logMeditation]);
}

export default withThemeProvider(MindfulPillarTheme)(MindfulPillarScreen);
