/*
 * Picks the picture for a session card: the session's own, then the expert's, then the expert's
 * initials. The result is positioned absolutely, so the parent must have a size of its own, and
 * whatever the parent draws after it lies on top.
 */
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { groupSessionColors } from '@/common/group-sessions';
import { getInitials } from '@/common/helpers';
import { AppColors, textStyles } from '@/common/theme';
import { Picture } from '@/platform/media/picture';
import type { SessionData } from './session';

/** Shown for an expert without a picture. */
const InitialsAvatar = ({ name, style, ...props }: ViewProps & { name: string }) => (
  <View {...props} style={[styles.initials, style]}>
    <Text adjustsFontSizeToFit numberOfLines={1} style={styles.letters}>
      {getInitials(name, name.length)}
    </Text>
  </View>
);

type Props = Pick<SessionData, 'imageUrl' | 'expert'> & { imageTestID: string; initialsTestID?: string };

/** Fills its parent with the session's picture, or else its expert's. */
export function SessionPicture({ imageUrl, expert, imageTestID, initialsTestID }: Props) {
  // An empty session URL falls through to the expert's picture just as null does, which ?? would
  // not do.
  const uri = imageUrl || expert?.image?.url;
  return uri ? (
    <Picture testID={imageTestID} source={{ uri }} style={StyleSheet.absoluteFill} />
  ) : (
    <InitialsAvatar testID={initialsTestID} name={expert?.name ?? ''} style={StyleSheet.absoluteFill} />
  );
}

/**
 * The font size of 50 is an upper limit, since the text shrinks to fit on one line.
 */
const styles = StyleSheet.create({
  initials: { alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.highlight },
  letters: { ...textStyles.regular, fontSize: 50, color: groupSessionColors.primaryBlue },
});
