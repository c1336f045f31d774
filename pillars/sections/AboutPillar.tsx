/*
 * Turns a `PillarInfo` object into two or three sections: the science text with its link, the
 * coaches, and the sync section only if `sync` is given. `memo` skips rendering while the same
 * `info` object is passed, so callers should keep that object stable and not build it on each
 * render.
 */
import { memo } from 'react';
import { t } from '@/core/i18n';
import { addUTMParams, openURL } from '@/core/links';
import type { ConnectSectionProps } from './ConnectContent';
import { ConnectSection } from './ConnectSection';
import { LearnMoreSection } from './LearnMoreSection';
import { SyncSection } from './SyncSection';

/**
 * The translatable texts are functions, so that they are looked up during rendering and not when
 * the object is created.
 */
export type PillarInfo = {
  learnMore: { subHeader: () => string; text: () => string; url: string };
  connect: Omit<ConnectSectionProps, 'subtitle'> & { subtitle: () => string };
  sync?: { subtitle: () => string; text: () => string };
};

/** Sections about the science behind a pillar, its coaches and the devices that sync with it. */
export const AboutPillar = memo(function AboutPillar({ info: { learnMore, connect, sync } }: { info: PillarInfo }) {
  const openPage = () => openURL(addUTMParams(learnMore.url, t('learn-more-button', { defaultValue: 'Learn More' })));
  return (
    <>
      <LearnMoreSection
        title={t('the-science-of-label', { defaultValue: 'The Science Of' })}
        subHeader={learnMore.subHeader()}
        infoText={learnMore.text()}
        numberOfLines={3}
        learnMoreAction={openPage}
      />
      <ConnectSection {...connect} subtitle={connect.subtitle()} />
      {sync && <SyncSection subtitle={sync.subtitle()} detailText={sync.text()} />}
    </>
  );
});
