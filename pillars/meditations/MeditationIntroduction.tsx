/*
 * Introduces the guided meditations with a title and a text that is cut after four lines until the
 * reader expands it. Any children follow below the text.
 */
import type { ReactNode } from 'react';
import { ReadMoreText } from '@/common/text';
import { t } from '@/core/i18n';
import { PillarSection } from '../sections/PillarSection';

type Props = { testID?: string; children?: ReactNode };

/**
 * Without a testID the text gets none either; with "intro" it becomes "read-more-intro".
 */
export const MeditationIntroduction = ({ testID, children }: Props) => (
  <PillarSection testID={testID} title={t('Earn points & Learn')} subtitle={t('Guided Meditations')}>
    <ReadMoreText
      testID={testID && `read-more-${testID}`}
      numberOfLines={4}
      text={t(
        'An introduction to mindfulness meditation, Developed at UCLA Mindful Awareness Research Center, Los Angeles, CA, that you can practice on your own & earn points towards your pillars.',
      )}
    />
    {children}
  </PillarSection>
);
