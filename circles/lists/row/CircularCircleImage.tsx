/*
 * Draws a circle's picture cut round and lays at most one badge over it. A circle without a
 * picture gets a background image looked up by its owner's id. The badge is the first entry of
 * `badges` whose test passes, and the location picks the layout that places and sizes it. Without
 * a circle, a placeholder of the same size and shape is drawn.
 */
import Building from 'lucide-react-native/icons/building-2';
import Lock from 'lucide-react-native/icons/lock';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Trophy from 'lucide-react-native/icons/trophy';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingImage } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, shadow } from '@/common/theme';
import { circleBackgroundImages } from '../../model/circleBackgroundImages';
import { hasNonNullFields } from '../../model/circleFields';
import type { CircularCircleImage_CircleFragment } from '../queries/circleLists.generated';

/** A caller that selects only `image` and `owner` gets the picture without a badge. */
type Circle = Partial<Omit<CircularCircleImage_CircleFragment, '__typename'>>;

/**
 * The constant and the type share a name, so callers may pass a member or its plain string. The
 * values are the keys of `badgeLayouts`, so a new location needs a layout there as well.
 */
export const CircularImageLocation = { CircleDashboard: 'Dashboard', SearchResults: 'Search' } as const;
export type CircularImageLocation = (typeof CircularImageLocation)[keyof typeof CircularImageLocation];

/**
 * The offsets depend on the picture's size, so that the badge stays near the lower edge. On the
 * dashboard, a picture of 128 puts it 128 - 32 = 96 from the top.
 */
const badgeLayouts = {
  Dashboard: (size: number) => ({
    frame: { top: size - 32, end: 5, paddingVertical: 2, paddingHorizontal: 5 },
    icon: { width: 20, height: 25 },
  }),
  // For a picture of 48 this gives a top of 48 - 16 = 32 and an end of 78 - 48 = 30.
  Search: (size: number) => ({
    frame: { top: size - 16, end: 78 - size, paddingVertical: 2, paddingHorizontal: 3 },
    icon: { width: 11, height: 13.5 },
  }),
};

/** In order of precedence: only the first that applies is shown. */
const badges = [
  {
    // Comes first, so a challenge that also needs a subscription shows the trophy and not the
    // lock.
    applies: (circle: Circle) => circle.purpose === 'CHALLENGE',
    Icon: Trophy,
    testID: 'challengeIcon',
    label: { id: 'nwd1xW', defaultMessage: 'Challenge Circle' },
  },
  {
    applies: (circle: Circle) => Boolean(circle.owningAccount),
    Icon: Building,
    testID: 'organizationIcon',
    label: { id: 'jvs/DO', defaultMessage: 'Organization Circle' },
  },
  {
    applies: (circle: Circle) => Boolean(circle.subscription),
    Icon: Lock,
    testID: 'lockIcon',
    label: { id: '6Ja1zZ', defaultMessage: 'Subscription Circle' },
  },
  {
    // Reached only when the circle is no challenge and has neither an owning account nor a
    // subscription.
    applies: (circle: Circle) => hasNonNullFields(circle.restrictions),
    Icon: ShieldCheck,
    testID: 'restrictedIcon',
    label: { id: 'SZISlr', defaultMessage: 'Restricted Circle' },
  },
] as const;

type Props = {
  circle?: Circle | null;
  size: number;
  location: CircularImageLocation;
  /** Overrides the badge's position. */
  iconOffset?: StyleProp<ViewStyle>;
};

function CircleImage({ circle, size, location, iconOffset }: Props) {
  const { formatMessage } = useIntl();
  // Covers null as well as undefined. It has to stay below `useIntl`, because React needs the same
  // hooks on every render and the circle can arrive on a later one.
  if (!circle) return <Loading size={size} />;
  const badge = badges.find(({ applies }) => applies(circle));
  // In the badge's style array the later entries win key by key. An `iconOffset` of `{ end: 0 }`
  // therefore replaces the computed `end` but leaves `top` as it is here.
  const layout = badgeLayouts[location](size);
  return (
    <View style={{ width: size, height: size }}>
      <LoadingImage
        testID="CircularCircleImage"
        includeAuth
        source={circle.image ? { uri: circle.image } : circleBackgroundImages(circle.owner?.userId)}
        containerStyle={[styles.picture, round(size)]}
      />
      {badge && (
        <View
          accessible
          role="img"
          aria-label={formatMessage(badge.label)}
          testID={badge.testID}
          style={[styles.badge, layout.frame, iconOffset]}
        >
          <View style={[styles.icon, layout.icon]}>
            <badge.Icon size={layout.icon.width} color={AppColors.text.dark} />
          </View>
        </View>
      )}
    </View>
  );
}

function Loading({ size }: Pick<Props, 'size'>) {
  return <LoadingImage loading containerStyle={[styles.picture, round(size)]} />;
}

/** A circle's round picture, with a badge for its kind. */
export const CircularCircleImage = Object.assign(CircleImage, { Loading });

/**
 * A radius of half the side turns the square into a circle: 48 gets a radius of 24.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  picture: { borderWidth: StyleSheet.hairlineWidth, borderColor: AppColors.ovraGray },
  badge: {
    position: 'absolute',
    borderRadius: 20,
    backgroundColor: AppColors.white,
    ...shadow(2, AppColors.pillar.editHistoryShadow, 1, 4),
  },
  icon: { justifyContent: 'center' },
});
