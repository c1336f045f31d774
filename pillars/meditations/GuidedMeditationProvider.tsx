import { createContext, type PropsWithChildren, use, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { KWError, presentKWError } from '@/core/errors';
import { injectProps } from '@/core/hocs';
import { t } from '@/core/i18n';
import { destroyPlayer, resetPlayer, setUpPlayer } from '@/platform/media/audioPlayer';
import { onPlayerEvent } from '@/platform/media/playback';

type QueueEndedListener = (position: number) => void;

type GuidedMeditation = {
  isTrackPlayerSetup: boolean;
  setupGuidedMeditationsPlayer: () => void;
  /**
   * The listener gets the number of seconds that were played. It stays after its screen has closed. There is only one:
   * another listener replaces it, and a second call with the same one removes it.
   */
  addPlaybackQueueEndedListener: (listener: QueueEndedListener) => void;
};

const GuidedMeditationContext = createContext<GuidedMeditation | undefined>(undefined);

export const presentPlaybackError = () =>
  presentKWError(new KWError(new Error(t('An error occurred while playing the current track.'))));

/** Handles the player's events for all screens below it. A meditation continues when its screen closes. */
export function GuidedMeditationProvider({ children }: PropsWithChildren) {
  const [isTrackPlayerSetup, setIsTrackPlayerSetup] = useState(false);
  const queueEnded = useRef<QueueEndedListener>(undefined);

  useEffect(() => {
    const stopListening = onPlayerEvent((event) => {
      if (event.type === 'stopped') {
        destroyPlayer();
        // The screen that sets up the player again will also add its listener again.
        queueEnded.current = undefined;
        setIsTrackPlayerSetup(false);
        return;
      }
      // Otherwise media keys could start the track again, and no row would show it.
      resetPlayer();
      if (event.type === 'ended') queueEnded.current?.(event.position);
      else void presentPlaybackError();
    });
    return () => {
      stopListening();
      destroyPlayer();
    };
  }, []);

  const setupGuidedMeditationsPlayer = useCallback(() => {
    setUpPlayer();
    setIsTrackPlayerSetup(true);
  }, []);
  const addPlaybackQueueEndedListener = useCallback((listener: QueueEndedListener) => {
    queueEnded.current = queueEnded.current === listener ? undefined : listener;
  }, []);

  const value = useMemo(
    () => ({ isTrackPlayerSetup, setupGuidedMeditationsPlayer, addPlaybackQueueEndedListener }),
    [isTrackPlayerSetup, setupGuidedMeditationsPlayer, addPlaybackQueueEndedListener],
  );
  return <GuidedMeditationContext value={value}>{children}</GuidedMeditationContext>;
}

export function useGuidedMeditationContext() {
  const context = use(GuidedMeditationContext);
  if (!context) throw new Error('The player context was used outside of its GuidedMeditationProvider');
  return context;
}

export const withGuidedMeditation = injectProps('withGuidedMeditation', useGuidedMeditationContext);
