/*
 * Renders the text beside an avatar: the name with an optional mood, the residence, and whatever
 * further lines the caller passes as children. The fast line is separate, so that each caller
 * decides whether it belongs there. It compares the time since the start with the goal, both in
 * hours.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { toDecimal, useNumberFormatter } from '@/common/helpers';
import { isCustomMood, moodV2Display } from '@/common/people';
import { AppColors, B1, B3, fontSizes, Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import type { MoodV2Fragment } from '@/graphql/mainApiFragments.generated';
import type { LeaderboardMember } from '../leaderboards/leaderboardQuery';
import { type Residence, residenceText } from './memberRules';

type Props = {
  userId: string;
  name?: string | null;
  mood?: MoodV2Fragment | null;
  address?: Residence;
  /** Further lines. */
  children?: ReactNode;
};

/** The lines beside a member's avatar. */
export const MemberSummary = ({ userId, name, mood, address, children }: Props) => (
  <View style={styles.summary}>
    <View testID="member-name" style={styles.line}>
      {mood && <MemberMoodBadge mood={mood} />}
      <B1 numberOfLines={1} style={styles.name}>
        {name}
      </B1>
    </View>
    {address && <UserResidence userId={userId} {...address} />}
    {children}
  </View>
);

/**
 * `userId` serves only the test ID; the rest of the props is the residence that `residenceText`
 * turns into one line.
 */
export const UserResidence = ({ userId, ...address }: Residence & { userId: string }) => (
  <B3 testID={`${userId}-residence`} numberOfLines={1} style={styles.detail}>
    {residenceText(address)}
  </B3>
);

/**
 * A custom mood is an emoji drawn as text, so font scaling is off to keep it within the same 20 by
 * 20 box as the images. An image gets the mood's text as its label.
 */
export function MemberMoodBadge({ mood }: { mood: MoodV2Fragment }) {
  const { image, text } = moodV2Display(mood);
  return (
    <View testID="member-mood-container">
      {isCustomMood(mood) ? (
        <Text testID="member-mood-custom-emoji" allowFontScaling={false} style={[styles.mood, styles.emoji]}>
          {mood.emoji}
        </Text>
      ) : (
        <Image
          testID="member-mood-image"
          source={image}
          resizeMode="contain"
          accessibilityLabel={text}
          style={styles.mood}
        />
      )}
    </View>
  );
}

const secondsPerHour = 3600;

export function MemberFastInfo({ fast: { start, goalDuration } }: { fast: NonNullable<LeaderboardMember['fast']> }) {
  const { format } = useNumberFormatter();
  const hoursText = (hours: number) => format(Number(toDecimal(hours)));
  // `goalDuration` is in seconds: 57,600 / 3600 = 16 hours. Without a goal this is 0, so the whole
  // fast counts as overtime.
  const goalHours = (goalDuration ?? 0) / secondsPerHour;
  // Worked out at render without a timer, so the text moves on only with the next render. A start
  // 18 hours ago is 64,800,000 ms, / 1000 / 3600 = 18; with a goal of 16 the overtime is 2.
  // Without a start both the hours and the overtime stay away from the clock: 0 hours, and no
  // overtime.
  const fastingHours = start ? (Date.now() - Date.parse(start)) / 1000 / secondsPerHour : 0;
  return (
    <View testID="formatted-fast" style={styles.line}>
      <B3 style={styles.detail}>
        {t('b26463218d8437269241c05aaa76eddd', {
          defaultValue: '{{fastingHours}} of {{goalHours}}hr fast',
          fastingHours: hoursText(fastingHours),
          goalHours: hoursText(goalHours),
        })}
      </B3>
      {fastingHours > goalHours && <B3 style={styles.overtime}>{`+${hoursText(fastingHours - goalHours)}`}</B3>}
    </View>
  );
}

/**
 * `name` may shrink, so a long one is cut off within its line and the mood beside it keeps its
 * size.
 */
const styles = StyleSheet.create({
  summary: { flex: 1, gap: Margin.xsmall, alignItems: 'flex-start' },
  line: { flexDirection: 'row', alignItems: 'center', gap: Margin.small, maxWidth: '100%' },
  name: { flexShrink: 1 },
  detail: { color: AppColors.subtitleGray, maxWidth: '100%' },
  overtime: { color: AppColors.selectedGreen },
  mood: { width: 20, height: 20 },
  emoji: { fontSize: fontSizes.large, lineHeight: 20, textAlign: 'center' },
});
