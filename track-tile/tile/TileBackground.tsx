import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/platform/gradient';

/** What lies behind a tile when the host gives nothing of its own. */
export const TileBackground = () => <LinearGradient colors={['#1C4B80', '#222222']} style={StyleSheet.absoluteFill} />;
