/*
 * Draws one group session as a card with picture, basic facts, tags, open spots, price and a
 * button. parseGroupSession decides whether it is a series and words its date, and the other texts
 * come from the session or the translations. The card keeps no state of its own: both the button
 * and the price details call onPress, while the ratings have their own callback.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { upperCase } from '@/core/i18n';
import type { GroupSession } from '../../../widget/state';
import { useTranslation } from '../../../widget/text';
import { Button, makeStyles } from '../../../widget/theme';
import { GroupSessionBasicInfo } from '../GroupSessionBasicInfo';
import { GroupSessionImage } from '../GroupSessionImage';
import { parseGroupSession, spotsAvailableText } from '../groupSession';
import { WidgetGroupSessionCost } from '../WidgetGroupSessionCost';

const testIds = {
  container: 'group-session-card-container',
  spots: 'group-session-card-spots',
  flag: 'group-session-card-flag',
};

type Props = {
  session: GroupSession;
  onPress: () => void;
  onRatingsPress: () => void;
  buttonText?: string;
  style?: StyleProp<ViewStyle>;
};

export const GroupSessionCard = Object.assign(
  ({ session, onPress, onRatingsPress, buttonText, style }: Props) => {
    // Kept whole, because parseGroupSession needs the date and price formatters as well as t.
    const translation = useTranslation();
    const { t } = translation;
    const styles = useStyles();
    const { title, description, expert, intendedDuration, imageUrl, openSpots } = session;
    const { isSeries, formattedDate } = parseGroupSession(session, translation);
    // An empty or missing label becomes an empty array, which flatMap removes. The cut to three
    // comes afterwards, so blank labels take no place: '', A, B, C, D gives A, B, C.
    const labels = (session.tags ?? []).flatMap(({ label }) => label || []).slice(0, 3);
    return (
      <View testID={testIds.container} style={[styles.card, style]}>
        <View style={styles.clip}>
          <GroupSessionImage imageUrl={imageUrl} expert={expert} />
          <View style={styles.content}>
            <GroupSessionBasicInfo
              {...{ title, description, expert, intendedDuration, isSeries, formattedDate, onRatingsPress }}
              maxDescriptionHeight={100}
            />
            <View style={styles.tags}>
              {labels.map((label) => (
                <Tag key={label} label={label} />
              ))}
            </View>
            <Text testID={testIds.spots} style={styles.spots}>
              {spotsAvailableText(openSpots, t)}
            </Text>
            <WidgetGroupSessionCost session={session} onDetailsPress={onPress} />
            <Button
              testID={`reserve-session-${session.id}`}
              fullWidth
              title={buttonText || t('reserveSpot', { defaultValue: 'View Session' })}
              onPress={onPress}
              buttonStyle={styles.button}
              textStyle={styles.buttonText}
            />
          </View>
          {isSeries && (
            <Text testID={testIds.flag} style={styles.flag}>
              {t('multiPartSeries', { defaultValue: 'MULTI-PART SERIES' })}
            </Text>
          )}
        </View>
      </View>
    );
  },
  { testIds },
);

/**
 * The language is passed along because upper case depends on it; Turkish, for example, turns i
 * into a dotted capital.
 */
const Tag = ({ label }: { label: string }) => (
  <Text style={useStyles().tag}>{upperCase(label, useTranslation().language)}</Text>
);

const useStyles = makeStyles(({ palette, shape, spacing, typography }) => {
  // The outer card carries the shadow and the inner view clips its content, so both need this same
  // radius for their corners to line up. The flag lies in the top corner of the inner view and is
  // rounded off with it. The automatic top margin of the spots pushes them, the price and the
  // button to the bottom, which lines these up across cards that are stretched to one height.
  const borderRadius = 3 * shape.borderRadius.large;
  return {
    card: { ...shape.boxShadow, borderRadius },
    // Apart from the shadow, which would be clipped too.
    clip: { flex: 1, borderRadius, overflow: 'hidden' },
    content: { flex: 1, gap: spacing(1), padding: spacing(2) },
    tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing(1) },
    tag: {
      ...typography.tooltip,
      ...typography.fontWeightBold,
      color: palette.black.main,
      textAlign: 'center',
      paddingHorizontal: spacing(1.25),
      paddingVertical: spacing(0.5),
      borderWidth: 1,
      borderColor: palette.black[300],
      borderRadius: 20,
    },
    spots: { ...typography.subtitle, ...typography.fontWeightBold, color: palette.green[500], marginTop: 'auto' },
    button: { minHeight: 54, backgroundColor: palette.black.main },
    buttonText: typography.body,
    flag: {
      ...typography.body2,
      ...typography.fontWeightBold,
      position: 'absolute',
      top: 0,
      end: 0,
      paddingHorizontal: spacing(2),
      paddingVertical: spacing(0.5),
      color: palette.common.white,
      backgroundColor: '#FF7F03',
      textAlign: 'center',
    },
  };
});
