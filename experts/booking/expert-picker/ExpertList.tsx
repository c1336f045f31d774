/*
 * Shows the given experts as a list of cards, with a single popover next to the list for the
 * expert whose biography was pressed. A choice made on a card or in the popover runs through the
 * same handler, which tells the parent, reports an analytics event and moves to the next step. A
 * skeleton with the same outer spacing can take the list's place during loading.
 */
import { useState } from 'react';
import { type FlatListProps, View, type ViewProps } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { VerticalList } from '@/common/lists';
import { buildEventData, useAnalyticsContext } from '../../widget/analytics';
import { Skeleton } from '../../widget/display';
import { ExpertBioPopover } from '../../widget/popover';
import type { ConversationType, Expert } from '../../widget/state';
import { makeStyles } from '../../widget/theme';
import { ExpertListItem } from './ExpertListItem';

/**
 * The list sets `data` and `renderItem` itself, so callers cannot pass them. A caller's
 * `contentContainerStyle` replaces the default one, because the other props are spread after it.
 */
interface Props extends Omit<FlatListProps<Expert>, 'data' | 'renderItem'> {
  experts: Expert[];
  onExpertSelected: (expert: Expert, type: ConversationType) => void;
  goToNextStep: () => void;
}

const keyOf = ({ id }: Expert) => id;

export function ExpertList({ experts, onExpertSelected, goToNextStep, ...props }: Props) {
  const styles = useStyles();
  const { onAnalyticsEvent } = useAnalyticsContext();
  // Undefined means that no biography is open; a choice reported by the popover in that state is
  // ignored, since `select` needs an expert.
  const [openExpert, setOpenExpert] = useState<Expert>();

  // ExpertListItem is memoised, so a handler that changed on each render would redraw the cards
  // whenever the popover opens or closes.
  const select = useStableCallback((expert: Expert, type: ConversationType) => {
    onExpertSelected(expert, type);
    // Availability is reported apart from the type, because an available expert can also be booked
    // for later: `schedule-video` then comes with `expert available`.
    onAnalyticsEvent(
      buildEventData({
        eventAction: `expertList - onExpertSelected - ${type}`,
        eventLabel: `expert ${expert.available ? 'available' : 'unavailable'}`,
      }),
    );
    // Comes last, so that the parent knows the chosen expert before the step changes.
    goToNextStep();
  });

  // Must stay below the hooks, which have to run on each render. The message for an empty result
  // is left to the parent.
  if (!experts.length) return null;
  return (
    <>
      <VerticalList
        contentContainerStyle={styles.list}
        {...props}
        data={experts}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <ExpertListItem expertiseSourceData={item} onSelectExpert={select} onClickBio={setOpenExpert} />
        )}
      />
      <ExpertBioPopover
        expertiseSourceData={openExpert}
        onSelectConversationType={(type) => openExpert && select(openExpert, type)}
        onClose={() => setOpenExpert(undefined)}
      />
    </>
  );
}

interface SkeletonProps extends ViewProps {
  items: number;
}

/**
 * `style` is taken out of the spread props and merged last, so a caller can adjust the skeleton
 * without losing the built-in styles.
 */
export function ExpertListSkeleton({ items, style, ...props }: SkeletonProps) {
  const styles = useStyles();
  return (
    <View {...props} style={[styles.list, styles.skeleton, style]}>
      {Array.from({ length: items }, (_, index) => (
        <View key={index} style={styles.skeletonCard}>
          <View style={styles.skeletonRow}>
            <Skeleton variant="circle" width={50} height={50} />
            <View>
              <Skeleton width={150} height={24} />
              <View style={styles.skeletonRow}>
                {[1, 2, 3].map((icon) => (
                  <Skeleton key={icon} width={20} height={20} />
                ))}
              </View>
              <Skeleton width={150} height={24} />
            </View>
          </View>
          <View style={styles.skeletonRow}>
            <Skeleton width="100%" height={34} style={styles.skeletonButton} />
            <Skeleton width="100%" height={34} style={styles.skeletonButton} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The two skeleton buttons are 100% wide and share their row only because `flexShrink` is 1; React
 * Native's default of 0 would push the second one out of the card.
 */
const useStyles = makeStyles(({ Dialog_padding, shape, spacing }) => ({
  list: { paddingHorizontal: Dialog_padding, paddingVertical: Dialog_padding / 2, gap: Dialog_padding },
  skeleton: { flex: 1, overflow: 'hidden' },
  skeletonCard: { ...shape.boxShadow, borderRadius: shape.borderRadius.large, padding: spacing(2), gap: spacing(1) },
  skeletonRow: { flexDirection: 'row', gap: spacing(2) },
  skeletonButton: { flexShrink: 1 },
}));
