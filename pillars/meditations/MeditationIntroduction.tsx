import type { ReactNode } from 'react';
import { ReadMoreText } from '@/common/text';
import { t } from '@/core/i18n';
import { PillarSection } from '../sections/PillarSection';

type Props = { testID?: string; children?: ReactNode };

export const MeditationIntroduction = ({ testID, children }: Props) => (
  <PillarSection
    testID={testID}
    title={t('dbd7f0f60de0fa583cd9c6ee59de8195', { defaultValue: 'Earn points & Learn' })}
    subtitle={t('0d3aba3833747b1374dd331af372802a', { defaultValue: 'Guided Meditations' })}
  >
    <ReadMoreText
      testID={testID && `read-more-${testID}`}
      numberOfLines={4}
      text={t('339ab6f4249b6c5adb229d38eee88069', {
        defaultValue:
          'An introduction to mindfulness meditation, Developed at UCLA Mindful Awareness Research Center, Los Angeles, CA, that you can practice on your own & earn points towards your pillars.',
      })}
    />
    {children}
  </PillarSection>
);
