/*
 * Shows a circle's picture, owner, focuses and description on one scrolling page. The screen
 * passes the id from the route to `LoadedAboutCircle`, which calls its child function with the
 * circle. `About` then has `circleAboutPresenter` prepare what is displayed, and only the avatar
 * reads the circle itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation';
import { Avatar } from '@/common/social-ui';
import { AppColors, H5, P1, Padding, ZQSpacing } from '@/common/theme';
import { useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import type { CircleAboutParams, CirclePreviewParams } from '../routes';
import { CircleAboutHeader } from './CircleAboutHeader';
import { CircleAboutDescription } from './CircleDescription';
import { CircleFocusPreview } from './CircleFocusList';
import { type AboutCircle, circleAboutPresenter } from './circleAboutPresenter';
import { LoadedAboutCircle } from './LoadedAboutCircle';

/** The short, read-only About page of a circle. */
export default function CircleAboutPreviewScreen({ route }: ScreenProps<CircleAboutParams | CirclePreviewParams>) {
  // The white background lies outside the loader, so it is there before any circle is. Without
  // route params the loader gets an undefined id.
  return (
    <View style={styles.screen}>
      <LoadedAboutCircle circleId={route.params?.circleId}>{(circle) => <About circle={circle} />}</LoadedAboutCircle>
    </View>
  );
}

/**
 * A component of its own, so that the presenter runs only once there is a circle to give it.
 */
function About({ circle }: { circle: AboutCircle }) {
  const { circleInvitationsV2 } = useFeatures('circleInvitationsV2');
  // This page draws no admin section and passes `circleAdmins` as false, while
  // `circleInvitationsV2` follows the feature.
  const page = circleAboutPresenter({
    rawCircleData: circle,
    isPreview: false,
    circleInvitationsV2,
    circleAdmins: false,
  });
  return (
    <ScrollView>
      <CircleAboutHeader name={page.circleName} image={page.circleImageData} />
      <View style={styles.owner}>
        <View style={styles.avatar}>
          <Avatar user={circle.owner ?? undefined} size={80} />
        </View>
        <H5 style={styles.name}>{page.ownerSectionData.owner.preferredName}</H5>
        <P1 style={styles.role}>{t('Circle Owner')}</P1>
      </View>
      <CircleFocusPreview circleFocuses={page.topicFocuses} />
      <CircleAboutDescription description={page.description} />
    </ScrollView>
  );
}

/**
 * The avatar of 80 is centred in a height of at least 112, which leaves 16 above and below it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  owner: { alignItems: 'center', marginTop: ZQSpacing.l, paddingHorizontal: Padding.standard },
  avatar: { minHeight: 112, justifyContent: 'center' },
  name: { textAlign: 'center' },
  role: { color: AppColors.text.disabled },
});
