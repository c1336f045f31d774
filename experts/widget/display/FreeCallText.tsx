/*
 * Renders the translated word for a free call in bold and the primary colour, in place of any
 * children passed in, and exports the style for use in other texts.
 */
import { Text, type TextProps } from 'react-native';
import { useTranslation } from '../text';
import { makeStyles } from '../theme';

export function FreeCallText({ style, ...props }: TextProps) {
  const { t } = useTranslation();
  const styles = useFreeCallStyles();
  return (
    <Text {...props} style={[styles.free, style]}>
      {t('freeExclamation', { defaultValue: 'FREE!' })}
    </Text>
  );
}

export const useFreeCallStyles = makeStyles(({ palette, typography }) => ({
  free: { ...typography.body, ...typography.fontWeightBold, color: palette.primary.main },
}));
