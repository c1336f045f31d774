/*
 * Renders a circle's About page from one of two sources: a circle handed over in the route, or one
 * loaded by its id. Both end in the same component, which passes the raw circle through
 * circleAboutPresenter and gives each section its part of the result. The presenter decides what
 * may be shown; the sections mostly just draw it. A callback for closing the preview is passed
 * along only for a circle from the route, and its presence is what marks the page as a preview.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { Divider } from '@/common/lists';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { AppColors, Margin, Padding } from '@/common/theme';
import { useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import type { ForumSettingValues } from '../model/forumSettings';
import type { CircleAboutParams, CirclePreviewParams } from '../routes';
import { CircleSettingsList } from '../settings/CircleSettingsList';
import { AdminSection } from './AdminSection';
import { CircleAboutHeader } from './CircleAboutHeader';
import { CircleAboutSection } from './CircleAboutSection';
import { CircleAboutDescription } from './CircleDescription';
import { CircleFocusPreview } from './CircleFocusList';
import { CircleInviteLinkButton } from './CircleInviteLinkButton';
import { CirclePrivacyType } from './CirclePrivacyType';
import { CircleSubscriptionFeeSection } from './CircleSubscriptionFeeSection';
import { type AboutCircle, circleAboutPresenter } from './circleAboutPresenter';
import { JoinRequirementsSection } from './JoinRequirementsSection';
import { LoadedAboutCircle } from './LoadedAboutCircle';
import { OwnerSection } from './OwnerSection';

/** The About page of a circle, or a preview of it while the circle is being created. */
export default function CircleAboutScreen({ navigation, route }: ScreenProps<CircleAboutParams | CirclePreviewParams>) {
  // A preview wins over an id if both are given. Without params both are undefined, and the loader
  // then queries with an empty id.
  const { circleId, circlePreview } = route.params ?? {};
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      {circlePreview ? (
        <About circle={circlePreview} onClosePreview={() => closeScreen(navigation, route)} />
      ) : (
        <LoadedAboutCircle circleId={circleId}>{(circle) => <About circle={circle} />}</LoadedAboutCircle>
      )}
    </SafeAreaView>
  );
}

/**
 * Passing onClosePreview does more than add the button at the bottom: the presenter also gets
 * isPreview, which for instance withholds the invitation data.
 */
function About({ circle, onClosePreview }: { circle: AboutCircle; onClosePreview?: () => void }) {
  // The flags are read here because the presenter is a plain function without hooks. They are
  // spread into its argument by name, so a flag's name has to match in both places.
  const flags = useFeatures('circleInvitationsV2', 'circleAdmins');
  const page = circleAboutPresenter({ rawCircleData: circle, isPreview: Boolean(onClosePreview), ...flags });
  // The invite button, the join requirements and the settings are mounted only if the presenter
  // returned data for them. The fee section and the admin section are always mounted and get what
  // they need to hide themselves.
  return (
    <ScrollView>
      <CircleAboutHeader name={page.circleName} image={page.circleImageData} />
      <View style={styles.privacy}>
        <CirclePrivacyType type={page.type} />
        {page.invitationSectionData && <CircleInviteLinkButton invitationSectionData={page.invitationSectionData} />}
      </View>
      <Divider />
      <OwnerSection ownerSectionData={page.ownerSectionData} />
      <Divider />
      <CircleSubscriptionFeeSection subscriptionFeeCents={page.subscriptionFeeCents} />
      <CircleFocusPreview circleFocuses={page.topicFocuses} />
      <CircleAboutDescription description={page.description} />
      {page.restrictionsData && <JoinRequirementsSection restrictionsData={page.restrictionsData} />}
      {page.forumSettings && <CircleSettingsSection forumSettings={page.forumSettings} />}
      <AdminSection data={page.adminSectionData} />
      {onClosePreview && (
        <ZQButton
          type={ZQButtonType.contained}
          size={ZQButtonSize.lg}
          title={t('Back to Circle Creation')}
          onPress={onClosePreview}
          testID="back-circle-creation-button"
          style={styles.back}
        />
      )}
    </ScrollView>
  );
}

/**
 * The settings rows bring their own dividers and full width, so the section must not add a margin
 * or a closing divider of its own.
 */
const CircleSettingsSection = ({ forumSettings }: { forumSettings: ForumSettingValues }) => (
  <CircleAboutSection dividedList title={t('circle-settings-header-title', { defaultValue: 'Circle Settings' })}>
    <CircleSettingsList forumSettings={forumSettings} />
  </CircleAboutSection>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  privacy: { alignItems: 'center', gap: Margin.half, marginTop: 20, paddingBottom: Padding.large },
  back: { margin: Margin.standard },
});
