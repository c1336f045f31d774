import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { fontSize, spacing } from '@/common/theme/socialTokens';
import { t } from '../texts';

export type LoadingDocumentProps = {
  fileName?: string | null;
  DocumentIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  fileNameStyle?: StyleProp<TextStyle>;
  documentIconContainerStyle?: StyleProp<ViewStyle>;
};

export const LoadingDocument = ({
  fileName,
  DocumentIcon,
  containerStyle,
  fileNameStyle,
  documentIconContainerStyle,
}: LoadingDocumentProps) => (
  <View
    role="group"
    accessibilityLabel={t('loadingDocument', { defaultValue: 'Loading Document' })}
    style={[styles.row, containerStyle]}
  >
    {DocumentIcon && <View style={[styles.icon, documentIconContainerStyle]}>{DocumentIcon}</View>}
    {!!fileName && (
      <Text numberOfLines={1} style={[styles.name, fileNameStyle]}>
        {fileName}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  icon: { marginHorizontal: spacing._1, marginVertical: spacing.px },
  name: { flexShrink: 1, fontSize: fontSize.sm, color: '#222222', marginHorizontal: 6 },
});
