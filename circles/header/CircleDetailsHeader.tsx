import { StyleSheet, Text, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { LoadingImage, LoadingText } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, fontSizes, H3, Margin, textStyles, ZQSpacing } from '@/common/theme';
import { LinearGradient } from '@/platform/views/gradient';
import { circleBackgroundImages } from '../model/circleBackgroundImages';
import { circleIsFullyLoaded, isChallengePurpose } from '../model/circleFields';
import { useSocialRouter } from '../socialRouter';
import type { CircleDetailsHeader_CircleFragment } from './circleDetailsHeader.generated';
import { HeaderTopBar } from './HeaderTopBar';
import { shade } from './shade';

type Circle = CircleDetailsHeader_CircleFragment;

type Props = {
  /** Can have only some of its fields: the image and name of a cached circle are shown before the rest has loaded. */
  circle?: Partial<Circle> | null;
  headerHeight: number;
  /** Called when the coaching screen that the header has opened closes. */
  onCloseCircleCoaching?: () => void;
};

/** Only the buttons take touches, so that a drag anywhere else scrolls the list underneath. */
export function CircleDetailsHeader({ circle, headerHeight, onCloseCircleCoaching }: Props) {
  const loaded = circle && circleIsFullyLoaded(circle) ? circle : undefined;
  return (
    <View testID="circle-header" style={[styles.header, { height: headerHeight }]}>
      <View style={styles.backdrop}>
        <LoadingImage
          includeAuth
          // Null means that the circle has no image. Undefined means that it isn't known yet, for example because a
          // notification has cached the circle without this field.
          loading={circle?.image === undefined}
          source={circle?.image ? { uri: circle.image } : circleBackgroundImages(circle?.owner?.userId)}
          resizeMode="cover"
          containerStyle={StyleSheet.absoluteFill}
        />
        {circle && (
          <LinearGradient colors={[shade(0), shade(0.4)]} locations={[0.3, 1]} style={StyleSheet.absoluteFill} />
        )}
      </View>
      {loaded && <HeaderTopBar circle={loaded} onCloseCircleCoaching={onCloseCircleCoaching} />}
      <View style={styles.caption}>
        {circle && <LinearGradient colors={[shade(0), shade(0.1), shade(0.5)]} style={styles.backdrop} />}
        <View style={styles.name}>
          {circle ? (
            <H3 onDark role="heading" aria-level={2} numberOfLines={3} style={textStyles.bold}>
              {circle.name}
            </H3>
          ) : (
            <LoadingText loading loadingStyle={styles.namePlaceholder} />
          )}
        </View>
        <View style={styles.details}>
          {loaded?.circleStats && <MemberCount circle={loaded} />}
          {loaded?.id && <AboutButton circleId={loaded.id} circleName={loaded.name ?? ''} />}
        </View>
      </View>
    </View>
  );
}

function MemberCount({ circle }: { circle: Partial<Circle> }) {
  const { formatMessage } = useIntl();
  const count = isChallengePurpose(circle.purpose)
    ? circle.challenge?.participantCount
    : circle.circleStats?.memberCount;
  return (
    <View
      role="group"
      aria-label={formatMessage({ id: 'a2t2m9', defaultMessage: 'Circle members' })}
      style={styles.untouchable}
    >
      <Text testID="memberCount" style={styles.count}>
        {formatMessage(
          { id: 'T4KXb2', defaultMessage: '{memberCount, plural, one {# Member} other {# Members}}' },
          { memberCount: count ?? 0 },
        )}
      </Text>
    </View>
  );
}

function AboutButton(circle: { circleId: string; circleName: string }) {
  const { routeToCircleAbout } = useSocialRouter();
  const about = useIntl().formatMessage({ id: 'g5pX+a', defaultMessage: 'About' });
  return (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      accessibilityLabel={about}
      debounceTime={300}
      hitSlop={10}
      onPress={() => routeToCircleAbout(circle)}
      style={styles.about}
    >
      <Text style={styles.aboutText}>{about}</Text>
    </TouchableOpacityDebounced>
  );
}

const detailsHeight = 28;

const styles = StyleSheet.create({
  header: { pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  untouchable: { pointerEvents: 'none' },
  caption: {
    flexShrink: 1,
    marginTop: 'auto',
    gap: Margin.half,
    paddingHorizontal: ZQSpacing.l,
    paddingVertical: Margin.standard,
    pointerEvents: 'box-none',
  },
  // With a large font, the name gives way, so that "About" stays in the header.
  name: { flexShrink: 1, overflow: 'hidden', pointerEvents: 'none' },
  namePlaceholder: { width: 170, height: 26, backgroundColor: AppColors.profileSquareIcons },
  // The row keeps its height while it is empty, so the name doesn't jump when the rest arrives.
  details: { flexDirection: 'row', alignItems: 'center', minHeight: detailsHeight, pointerEvents: 'box-none' },
  count: { ...textStyles.bold, color: AppColors.white, fontSize: fontSizes.regular },
  about: {
    marginStart: 'auto',
    minHeight: detailsHeight,
    justifyContent: 'center',
    paddingHorizontal: Margin.medium,
    borderRadius: 5,
    backgroundColor: AppColors.white,
  },
  aboutText: { ...textStyles.bold, color: AppColors.ovraBlue, fontSize: fontSizes.small, textTransform: 'uppercase' },
});
