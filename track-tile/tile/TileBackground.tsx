import { StyleSheet } from 'react-native';
import { BrandColors } from '@/common/brand';
import { LinearGradient } from '@/platform/views/gradient';

const { start, end } = BrandColors.gradients.dark;

/** What lies behind a tile when the host gives nothing of its own. */
export const TileBackground = () => <LinearGradient colors={[start, end]} style={StyleSheet.absoluteFill} />;
