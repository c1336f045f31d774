/*
 * Draws a row of equally wide icon tabs with a line under the selected one. It keeps no state: the
 * parent passes the selection and the animated position of the line, and learns of presses through
 * `onPress`. The icon colour follows `selected` at once, while the line follows `indicatorX`, so
 * the two can differ during a slide.
 */
import Flag from 'lucide-react-native/icons/flag';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Users from 'lucide-react-native/icons/users';
import { Animated, StyleSheet, View } from 'react-native';
import { type CircleDetailTabs, TAB_BAR_HEIGHT } from '@/circles';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import { Touchable } from '@/platform/views/touchable';

/**
 * Keyed by the values of `CircleDetailTabs`, so a new tab needs an entry here before it can be
 * drawn. Members and challenge participants share an icon and a test ID, which stays unambiguous
 * as long as one bar doesn't hold both.
 */
const looks = {
  discussions: {
    Icon: MessagesSquare,
    testID: 'discussions-icon',
    label: { id: 'S4r/19', defaultMessage: 'Discussions' },
  },
  announcements: {
    Icon: Megaphone,
    testID: 'announcements-icon',
    label: { id: '3kP3Of', defaultMessage: 'Announcements' },
  },
  challenges: { Icon: Flag, testID: undefined, label: { id: '///zLu', defaultMessage: 'Challenges' } },
  members: { Icon: Users, testID: 'members-icon', label: { id: '+a+2ug', defaultMessage: 'Members' } },
  challengeParticipants: {
    Icon: Users,
    testID: 'members-icon',
    label: { id: '20M1CQ', defaultMessage: 'Challenge Participants' },
  },
} as const;

type Props = {
  tabs: readonly CircleDetailTabs[];
  selected: CircleDetailTabs;
  /** The indicator's distance from the first tab. */
  indicatorX: Animated.AnimatedInterpolation<number>;
  /**
   * Also called for the tab that is already selected.
   */
  onPress: (tab: CircleDetailTabs) => void;
};

export function CircleTabBar({ tabs, selected, indicatorX, onPress }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab) => {
        // The tabs show icons without text, so the label is passed on for accessibility only.
        const { Icon, testID, label } = looks[tab];
        return (
          <Touchable
            key={tab}
            role="tab"
            aria-selected={tab === selected}
            accessibilityLabel={formatMessage(label)}
            onPress={() => onPress(tab)}
            style={styles.tab}
          >
            <View testID={testID}>
              <Icon
                size={26}
                strokeWidth={2.4}
                color={tab === selected ? AppColors.icon.active : AppColors.icon.inactive}
              />
            </View>
          </Touchable>
        );
      })}
      <Animated.View
        style={[styles.indicator, { width: `${100 / tabs.length}%`, transform: [{ translateX: indicatorX }] }]}
      />
    </View>
  );
}

/**
 * The indicator is positioned absolutely, so it takes no share of the row from the tabs. Its width
 * is a percentage but its shift is in points: with three tabs in a bar 390 points wide, it has to
 * move 130 points per tab.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: TAB_BAR_HEIGHT,
    backgroundColor: AppColors.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.border.gray,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  indicator: { position: 'absolute', start: 0, bottom: 0, height: 2, backgroundColor: AppColors.ovraBlue },
});
