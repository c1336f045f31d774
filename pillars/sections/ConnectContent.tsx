import { useState } from 'react';
import type { CoachCategory } from '@/common/theme';
import { t, upperCase } from '@/core/i18n';
import { ConnectWrapper } from '@/experts';
import { PillarSection, type PillarSectionProps } from './PillarSection';

export interface ConnectSectionProps extends Omit<PillarSectionProps, 'title' | 'children'> {
  category: CoachCategory;
  /** Sent with each analytics event of the widget. */
  sourceScreen: string;
}

export default function ConnectContent({ category, sourceScreen, ...section }: ConnectSectionProps) {
  const [isHidden, setIsHidden] = useState(false);
  if (isHidden) return null;
  return (
    <PillarSection title={upperCase(t('Connect With'))} {...section}>
      <ConnectWrapper
        category={category}
        sourceScreen={sourceScreen}
        // If no expert is available, the widget renders nothing. Hide the heading too.
        onInitializationEvent={(event) => (event.error || !event.targetSource) && setIsHidden(true)}
      />
    </PillarSection>
  );
}
