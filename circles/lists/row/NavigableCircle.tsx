/*
 * Wraps any content in a button that leads to a circle's details. The hook prepares the navigation
 * during render, and `press` carries it out, after reporting the tap if the circle was
 * recommended.
 */
import type { ReactNode } from 'react';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { Pressable } from '@/platform/views/touchable';
import { circleRestrictionsToValues, getCircleRestrictionsCount } from '../../model/restrictions';
import type { NavigableCircle_CircleFragment } from '../queries/circleLists.generated';
import { useCircleDetailsRoute } from './useCircleRoutes';

type Props = {
  circle: NavigableCircle_CircleFragment;
  /** The name of the list, for screen readers. */
  section?: string;
  recommended?: boolean;
  /**
   * Background while the button is held down.
   */
  underlayColor?: string;
  children: ReactNode;
};

/** Opens the circle when pressed. */
export function NavigableCircle({
  circle,
  section,
  recommended = false,
  underlayColor = AppColors.highlight,
  children,
}: Props) {
  const { formatMessage } = useIntl();
  const openCircle = useCircleDetailsRoute({ circleId: circle.id, circleName: circle.name ?? undefined });

  function press() {
    if (recommended) {
      const restrictionsCount = getCircleRestrictionsCount(circleRestrictionsToValues(circle.restrictions));
      // The promise is deliberately not awaited, so opening the circle doesn't wait for the
      // tracking. Only the number of restrictions is sent, not their values.
      void Analytics.track(Events.circle.recommendedTapped, { restrictionsCount });
    }
    openCircle();
  }

  // With a section, the label reads like "My Circles List: Runners". Without one, the button gets
  // no label of its own.
  return (
    <Pressable
      role="button"
      aria-label={
        section &&
        formatMessage({ id: 'gHgNjb', defaultMessage: '{section} List: {name}' }, { section, name: circle.name })
      }
      onPress={press}
      style={({ pressed }) => pressed && { backgroundColor: underlayColor }}
    >
      {children}
    </Pressable>
  );
}
