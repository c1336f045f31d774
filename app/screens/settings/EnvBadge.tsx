/*
 * Renders the environment's name as a small rotated label, placed absolutely at the top end of its
 * container, or nothing when `visible` is false or the environment is `prod`.
 */
import { StyleSheet, Text } from 'react-native';
import { BrandColors } from '@/common/brand';
import { nativeAPIConfig } from '@/core/config';

/** Shows the environment's name, so that a test build isn't mistaken for production. */
export function EnvBadge({ visible }: { visible: boolean }) {
  const { environment } = nativeAPIConfig;
  return visible && environment !== 'prod' ? <Text style={styles.badge}>{environment}</Text> : null;
}

export const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 14,
    end: 0,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#02BFF1',
    color: BrandColors.white,
    fontSize: 10,
    fontWeight: '700',
    transform: [{ rotate: '-90deg' }],
  },
});
