/*
 * Draws the round icon of an engagement notification: a white drawing on a coloured disc, both
 * looked up by the name in the notification.
 */
import Calendar from 'lucide-react-native/icons/calendar-days';
import Insight from 'lucide-react-native/icons/lightbulb';
import Challenge from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import { CommonImages, type Drawing, lineDrawing } from '@/common/images';
import { AppColors } from '@/common/theme';

type Entry = { Icon: Drawing; color: string };

const insight: Entry = { Icon: lineDrawing(Insight), color: AppColors.announcement.gradientOrangeMedium };
const { pillarsOutlined } = CommonImages;
/**
 * A Map finds only the names listed here, whereas a plain object would also answer to inherited
 * ones such as "constructor". Its key type includes null so that a missing name can be looked up
 * without a check; there is no entry for null, so it ends in the fallback.
 */
const entries = new Map<string | null, Entry>([
  ['nutrition', { Icon: pillarsOutlined.nutrition, color: AppColors.pillar.nutrition }],
  ['activity', { Icon: pillarsOutlined.activity, color: AppColors.pillar.activity }],
  ['mindfulness', { Icon: pillarsOutlined.mindfulness, color: AppColors.pillar.mindfulness }],
  ['sleep', { Icon: pillarsOutlined.sleep, color: AppColors.pillar.sleep }],
  ['fasting', { Icon: pillarsOutlined.fasting, color: AppColors.pillar.fasting }],
  ['calendar', { Icon: lineDrawing(Calendar), color: AppColors.ovraBlue }],
  ['challenge', { Icon: lineDrawing(Challenge), color: AppColors.challengeInvitation }],
]);

/** Falls back to the insight icon, because the server may send names that this version doesn't know. */
export function EngagementIcon({ name, size }: { name: string | null; size: number }) {
  const { Icon, color } = entries.get(name) ?? insight;
  // The drawing takes 55% of the disc: at size 46 it is 25.3 wide. Any radius of at least half the
  // size gives a circle. Screen readers skip the icon, as it has no label.
  return (
    <View aria-hidden style={[styles.disc, { width: size, height: size, borderRadius: size, backgroundColor: color }]}>
      <Icon width={size * 0.55} height={size * 0.55} fill={AppColors.white} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
