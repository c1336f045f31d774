import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { AppColors } from '@/common/theme';

/** A trailing icon for a field, aligned with the eye icon of a password field below it. */
export const FieldIcon = ({ icon: Icon }: { icon: LucideIcon }) => (
  <Icon size={24} color={AppColors.ovraBlue} style={styles.icon} />
);

const styles = StyleSheet.create({ icon: { marginEnd: 5 } });
