import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { AppColors } from '@/common/theme';

/** Stands at the end of a field, in line with the eye of a password field below it. */
export const FieldIcon = ({ icon: Icon }: { icon: LucideIcon }) => (
  <Icon size={24} color={AppColors.ovraBlue} style={styles.icon} />
);

const styles = StyleSheet.create({ icon: { marginEnd: 5 } });
