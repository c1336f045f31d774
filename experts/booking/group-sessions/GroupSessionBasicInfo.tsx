/*
 * Lays out the title, date, expert and description of a group session. The caller passes a date
 * that is already formatted and says whether the session is a series, which decides if the
 * duration is added. The expert's short bio is plain or pressable, depending on the widget context
 * and on whether the caller supplied a handler.
 */
import { useContext } from 'react';
import { Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { MiniBio, WidgetContext } from '../../widget/display';
import type { GroupSession } from '../../widget/state';
import { displayMinutes, useTranslation } from '../../widget/text';
import { makeStyles, useTheme } from '../../widget/theme';
import type { ParsedGroupSession } from './groupSession';

const testIds = {
  title: 'group-session-info-title',
  date: 'group-session-info-date',
  description: 'group-session-info-description',
  bioButton: 'group-session-info-bio-button',
};

type Props = Pick<GroupSession, 'title' | 'description' | 'expert' | 'intendedDuration'> &
  Pick<ParsedGroupSession, 'isSeries' | 'formattedDate'> & {
    /** Shows the expert's reviews. */
    onRatingsPress?: () => void;
    /**
     * In the same unit as the theme's line height. Leaving it out, or passing 0, shows the
     * description in full.
     */
    maxDescriptionHeight?: number;
  };

/** What a session is about, when it takes place and who leads it. */
export const GroupSessionBasicInfo = Object.assign(
  (props: Props) => {
    const { title, description, expert, intendedDuration, isSeries, formattedDate } = props;
    const { onRatingsPress, maxDescriptionHeight } = props;
    const { t } = useTranslation();
    // The fallback keeps the division below valid if the theme sets no line height. With a line
    // height of 24, a maximum of 100 gives 4 whole lines, since 100 / 24 is rounded down.
    const { lineHeight = 24 } = useTheme().typography.body2;
    const styles = useStyles();
    const { showExpertRating } = useContext(WidgetContext);
    // Shown in brackets after the date of a single session. A series omits it, and a missing
    // duration counts as 0 minutes.
    const duration = displayMinutes({ minutes: intendedDuration ?? 0, t, verbose: true });
    // Without an expert this is empty and nothing is rendered in its place. It is built once
    // because the pressable and the plain variant below show the same element.
    const bio = expert && (
      <MiniBio
        expertiseSourceData={expert}
        hideAvatar
        hideBio
        hideRatingCount
        style={styles.bio}
        profileStyle={styles.profile}
        nameStyle={styles.name}
      />
    );
    // The bio becomes a button when there is an expert, ratings are switched on and a handler was
    // passed. Otherwise it is rendered bare, so the user isn't offered a press that does nothing.
    return (
      <View>
        <Text testID={testIds.title} role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.facts}>
          <Text testID={testIds.date} style={styles.text}>
            {isSeries ? formattedDate : `${formattedDate} (${duration})`}
          </Text>
          {bio && showExpertRating && onRatingsPress ? (
            <Touchable testID={testIds.bioButton} accessibilityRole="button" hitSlop={8} onPress={onRatingsPress}>
              {bio}
            </Touchable>
          ) : (
            bio
          )}
        </View>
        <Text
          testID={testIds.description}
          numberOfLines={maxDescriptionHeight ? Math.floor(maxDescriptionHeight / lineHeight) : undefined}
          style={styles.description}
        >
          {description}
        </Text>
      </View>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  title: { ...typography.h5, ...typography.fontWeightBold, color: palette.black.main, textAlign: 'center' },
  facts: { width: '100%', alignItems: 'center', marginVertical: spacing(1) },
  text: { ...typography.body2, color: palette.black.main, textAlign: 'center' },
  bio: { margin: 0 },
  profile: { alignItems: 'center' },
  name: { ...typography.body2, fontWeight: 'normal', color: palette.black.main },
  description: { ...typography.body2, color: palette.black.main },
}));
