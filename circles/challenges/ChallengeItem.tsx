/*
 * Shows one challenge or invitation: the logo and name of its source, a line about its dates, and
 * the details with their buttons. The presence of invitationId decides the wording of both the
 * title and the dates. The props go on unchanged to ChallengeItemDetails, so the refetch functions
 * reach the buttons there.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { LoadingImage } from '@/common/loading';
import { pushAction, useScreenNavigation } from '@/common/navigation';
import { AppColors, B3, H6, Margin, P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import { CircleDetailTabs } from '../circleDetailTabs';
import { circleDetailsRoute } from '../routes';
import { ChallengeItemDetails } from './ChallengeItemDetails';
import type { ChallengeListItem } from './challengeListItem';
import { challengeDatesText, upcomingDates } from './challengeTexts';
import type { Refetches } from './useChallengeActions';

export function ChallengeItem(props: Refetches & { challenge: ChallengeListItem }) {
  const item = props.challenge;
  // An invitation falls back to the source circle's name when there is no account name. Other
  // items show the account name alone.
  const sender = item.sourceAccount?.name;
  const isInvitation = item.invitationId !== undefined;
  return (
    <View style={styles.item}>
      <View style={styles.source}>
        <SourceLogo {...item} />
        <View style={styles.texts}>
          {isInvitation ? (
            <P1>
              {t('invitation-title-text', { defaultValue: "You've been invited to a challenge by " })}
              <H6>{sender ?? item.sourceCircle?.name}</H6>
            </P1>
          ) : (
            <H6>{sender}</H6>
          )}
          <B3 style={styles.dates}>{isInvitation ? upcomingDates(item) : challengeDatesText(item)}</B3>
        </View>
      </View>
      <ChallengeItemDetails {...props} />
    </View>
  );
}

/**
 * Needs both a logo to show and a circle to open, and draws nothing if either is missing. A press
 * opens that source circle at its Challenges tab, not the challenge's own circle, which is where
 * the Visit button leads.
 */
function SourceLogo({ sourceAccount, sourceCircle }: Pick<ChallengeListItem, 'sourceAccount' | 'sourceCircle'>) {
  // The hook stays above the early return, because React needs the same hooks to run on every
  // render.
  const navigation = useScreenNavigation();
  if (!sourceAccount?.logo || !sourceCircle) return null;
  const circleName = sourceCircle.name ?? undefined;
  const route = circleDetailsRoute({
    circleId: sourceCircle.id,
    circleName,
    circleDetailTab: CircleDetailTabs.Challenges,
  });
  return (
    <TouchableOpacityDebounced
      accessibilityRole="imagebutton"
      accessibilityLabel={circleName}
      onPress={() => navigation.dispatch(pushAction(...route))}
    >
      <LoadingImage source={{ uri: sourceAccount.logo }} includeAuth containerStyle={styles.logo} />
    </TouchableOpacityDebounced>
  );
}

/**
 * The logo's radius is half of its 44 point side, which makes it round.
 */
const styles = StyleSheet.create({
  item: { gap: Margin.half, padding: Padding.medium },
  source: { flexDirection: 'row', alignItems: 'center', gap: Margin.medium },
  logo: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1 },
  dates: { color: AppColors.subtitleGray },
});
