/*
 * Fills its parent with the brand's dark gradient, positioned absolutely so that it takes no room
 * in the layout.
 */
import { StyleSheet } from 'react-native';
import { BrandColors } from '@/common/brand';
import { LinearGradient } from '@/platform/views/gradient';

const { start, end } = BrandColors.gradients.dark;

export const TileBackground = () => <LinearGradient colors={[start, end]} style={StyleSheet.absoluteFill} />;
