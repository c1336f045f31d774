/*
 * Draws a group session as a card for a list and leaves loading and booking to the ConnectWrapper
 * around it. Card splits its props: the id, the coupon and the purchase options go to the wrapper,
 * while the session data, testID and style go to Content. Content draws from what the list already
 * holds, so the card is complete before its own request is made and stays in place when that
 * request fails.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { GroupSessionGradient, groupSessionColors } from '@/common/group-sessions';
import { useNumberFormatter } from '@/common/helpers';
import { AppColors, B2, B3, CoachCategory, fontSizes, H5, Margin, Padding, shadow, textStyles } from '@/common/theme';
import { t } from '@/core/i18n';
import { ConnectWrapper } from '../host/ConnectWrapper';
import { GroupSessionCost } from '../host/GroupSessionCost';
import { ConsentType } from '../widget';
import { WidgetVariant } from '../widget/variants';
import { SessionPicture } from './SessionPicture';
import { type SessionData, VISIBLE_TAG_NAMES } from './session';
import { useSessionDate } from './useSessionDate';

/**
 * The ids are the same on every card, so a test that renders several cards has to expect several
 * matches. Within one card, the tag id occurs once for each visible skill.
 */
const testIds = {
  startDate: 'session-card-start-date',
  cost: 'session-card-cost',
  spotsRemaining: 'session-card-spots-remaining',
  tag: 'session-card-tag',
  flag: 'session-card-series-flag',
  image: 'session-card-image',
};

/**
 * The session fields are spread at the top level, next to the options, so a list can pass a
 * session with a spread. The coupon goes to the wrapper alone: the price on the card comes from
 * the session's own pricing.
 */
interface Props extends SessionData {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  moneyBackGuarantee?: boolean;
  showRating?: boolean;
  coupon?: string;
  onPurchase?: () => void;
}

/** A group session in a list. A press loads the session again and opens its booking. */
function Card({ testID, style, moneyBackGuarantee, showRating, coupon, onPurchase, ...session }: Props) {
  // The guarantee is dropped only for a total known to be 0. Without pricing, or with a null
  // total, the comparison with 0 holds and the caller's flag passes through as it is.
  return (
    <ConnectWrapper
      lazyLoad
      variant={WidgetVariant.transparent}
      groupSessionIdFilter={session.id}
      // The service finds a session by its id, whichever of its accounts has it.
      category={CoachCategory.Nutrition}
      consentType={ConsentType.oem}
      moneyBackGuarantee={moneyBackGuarantee && session.pricing?.totalCost !== 0}
      showExpertRating={showRating}
      sourceScreen="Group Sessions"
      coupon={coupon}
      onPurchase={onPurchase}
    >
      <Content {...session} testID={testID} style={style} />
    </ConnectWrapper>
  );
}

/**
 * Attaching the ids to the component lets tests read SessionCard.testIds without a second import.
 */
export const SessionCard = Object.assign(Card, { testIds });

function Content({ testID, style, ...session }: Pick<Props, 'testID' | 'style'> & SessionData) {
  const { expert, title, description, pricing, seriesParts, openSpots, tags } = session;
  const date = useSessionDate(session);
  return (
    <View testID={testID} style={[styles.card, style]}>
      <View style={styles.picture}>
        <SessionPicture {...session} imageTestID={testIds.image} />
        <GroupSessionGradient style={styles.expert}>
          <B2 onDark numberOfLines={1} style={styles.capitals}>
            {expert?.name}
          </B2>
        </GroupSessionGradient>
      </View>
      <View style={styles.texts}>
        <Text testID={testIds.startDate} style={styles.date}>
          {date}
        </Text>
        <H5 numberOfLines={2}>{title}</H5>
        {pricing && <GroupSessionCost testID={testIds.cost} seriesParts={seriesParts} pricing={pricing} />}
        <B3 numberOfLines={4}>{description}</B3>
        <View style={styles.tags}>
          {tags?.map(({ id }) => {
            // Tags without an entry in the table give undefined and draw nothing: of the sample's
            // two tags, "skill:zq:nutrition" shows as Nutrition and "skill:other" is left out. The
            // entries are functions, so the name is translated at render and not when the module
            // loads.
            const name = VISIBLE_TAG_NAMES[id]?.();
            return name && <Tag key={id} name={name} />;
          })}
        </View>
        {openSpots !== null && <OpenSpots count={openSpots} />}
      </View>
      {Boolean(seriesParts?.length) && (
        <View testID={testIds.flag} style={styles.flag}>
          <Text style={styles.flagText}>{t('multi part series')}</Text>
        </View>
      )}
    </View>
  );
}

const Tag = ({ name }: { name: string }) => (
  <View testID={testIds.tag} style={styles.tag}>
    <Text style={styles.tagText}>{name}</Text>
  </View>
);

/**
 * The caller leaves this out for null, which means an unknown count, but not for 0, which reads "0
 * spots left!". The raw count picks the singular or the plural, because the formatted one is only
 * text for display.
 */
function OpenSpots({ count }: { count: number }) {
  const openSpots = useNumberFormatter().format(count);
  return (
    <Text testID={testIds.spotsRemaining} style={styles.spots}>
      {count === 1 ? t('{{openSpots}} spot left!', { openSpots }) : t('{{openSpots}} spots left!', { openSpots })}
    </Text>
  );
}

/**
 * Both the card's minimum height and the picture depend on this: the picture takes 35 percent of
 * it, 150.5.
 */
const height = 430;

/**
 * The texts grow to fill the card, and the automatic top margin of the spots pushes that line to
 * the bottom when the description is short. The flag is placed with "end" and start radii, so it
 * moves to the other side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: {
    width: 280,
    // A minimum, because large text needs more height.
    minHeight: height,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: AppColors.white,
    ...shadow(3, AppColors.boxShadow, 2, 8),
  },
  picture: { height: 0.35 * height, justifyContent: 'flex-end' },
  expert: { paddingHorizontal: Padding.medium, paddingVertical: Padding.small },
  capitals: { textTransform: 'uppercase' },
  texts: { flexGrow: 1, gap: Margin.half, padding: Padding.medium },
  date: { ...textStyles.bold, fontSize: fontSizes.small, color: groupSessionColors.primaryBlue },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Margin.small },
  tag: {
    paddingHorizontal: Padding.half,
    paddingVertical: Padding.xsmall,
    borderRadius: 10,
    backgroundColor: AppColors.tableCellGrey,
  },
  tagText: { ...textStyles.semibold, ...textStyles.dark, fontSize: fontSizes.xSmall, textTransform: 'uppercase' },
  spots: { ...textStyles.bold, marginTop: 'auto', fontSize: fontSizes.small, color: groupSessionColors.orange },
  flag: {
    position: 'absolute',
    top: Margin.medium,
    end: 0,
    paddingHorizontal: Padding.half,
    paddingVertical: Padding.small,
    borderTopStartRadius: 4,
    borderBottomStartRadius: 4,
    backgroundColor: groupSessionColors.orange,
  },
  flagText: { ...textStyles.bold, fontSize: fontSizes.xSmall, color: AppColors.white, textTransform: 'uppercase' },
});
