/*
 * Draws one circle as a pressable row, with its picture at the start and its texts beside it.
 * `NavigableCircle` wraps the whole row and gets the section and the recommended flag, while the
 * passage goes only to the description. The placeholder row is attached to the component as
 * `Loading` and shares its row style and picture size, so the picture keeps its place when the
 * data arrives.
 */
import UserCheck from 'lucide-react-native/icons/user-check';
import { StyleSheet, View } from 'react-native';
import { AppColors, Margin, Padding } from '@/common/theme';
import type { CircleVerticalListItem_CircleFragment } from '../queries/circleLists.generated';
import { CircularCircleImage, CircularImageLocation } from './CircularCircleImage';
import { LanguageAndFocus, LoadingLines, Membership, Name, Owner } from './circleTexts';
import { Description } from './Description';
import { NavigableCircle } from './NavigableCircle';

/**
 * The badge layout would put the badge 78 - 48 = 30 from the end at this size. `styles.badge`
 * replaces that with 0.
 */
const imageSize = 48;

type Props = {
  circle: CircleVerticalListItem_CircleFragment;
  /** The part of the description that matches a search. */
  passage?: string;
  section?: string;
  recommended?: boolean;
};

export function CircleVerticalListItem({ circle, passage, section, recommended }: Props) {
  return (
    <NavigableCircle circle={circle} section={section} recommended={recommended}>
      <View style={styles.row}>
        <CircularCircleImage
          circle={circle}
          size={imageSize}
          location={CircularImageLocation.SearchResults}
          iconOffset={styles.badge}
        />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Name circle={circle} />
            <View style={styles.ownerAndMembers}>
              <Owner circle={circle} />
              <Membership circle={circle}>
                {circle.isMember && <UserCheck testID="memberIcon" size={14} color={AppColors.selectedGreen} />}
              </Membership>
            </View>
          </View>
          <LanguageAndFocus circle={circle} />
          <Description circle={circle} passage={passage} />
        </View>
      </View>
    </NavigableCircle>
  );
}

/**
 * Used before `placeholderLines` and `styles` are defined below, which works because it runs at
 * render, after the module has loaded.
 */
function Loading() {
  return (
    <View style={styles.row}>
      <CircularCircleImage.Loading size={imageSize} />
      <View style={styles.texts}>
        {placeholderLines.map((widths) => (
          <View key={widths[0]}>
            <LoadingLines widths={widths} />
          </View>
        ))}
      </View>
    </View>
  );
}
CircleVerticalListItem.Loading = Loading;

/**
 * One entry per block of text, one width per line. The first width is the block's React key, so it
 * must differ between blocks, and `LoadingLines` uses each width as a key, so none may repeat
 * within a block.
 */
const placeholderLines = [
  ['55%', '35%'],
  ['80%', '45%'],
  ['100%', '95%', '60%'],
] as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Margin.medium, padding: Padding.standard },
  badge: { end: 0 },
  texts: { flex: 1, gap: Margin.mini },
  heading: { gap: Margin.xsmall },
  ownerAndMembers: { flexDirection: 'row', justifyContent: 'space-between', gap: Margin.half },
});
