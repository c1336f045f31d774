/*
 * Draws a round button face with the given picture, or with `Tovrik` if `icon` is missing or
 * empty. It handles no presses itself.
 */
import { View } from 'react-native';
import { Avatar, Tovrik } from '../display';
import { makeStyles } from '../theme';

const testIds = {
  iconContainer: 'connect-icon',
  iconAvatar: 'connect-icon-avatar',
  iconLogo: 'connect-icon-logo',
};

/** The round launcher. */
export const ConnectIcon = Object.assign(
  ({ icon }: { icon?: string }) => {
    const styles = useStyles();
    return (
      <View testID={testIds.iconContainer} style={styles.circle}>
        <View style={styles.content}>
          {icon ? (
            <Avatar testID={testIds.iconAvatar} src={icon} size={48} />
          ) : (
            <Tovrik testID={testIds.iconLogo} width={48} height={48} />
          )}
        </View>
      </View>
    );
  },
  { testIds },
);

/**
 * A radius of half the width makes the circle. The content of 48 leaves a rim of 6 on each side.
 */
const useStyles = makeStyles(({ shape }) => ({
  circle: {
    ...shape.boxShadow,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { width: 48, height: 48 },
}));
