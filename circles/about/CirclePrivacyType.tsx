/*
 * Tells whether a circle is public or private and who can view it, with the wording taken from
 * getPrivacyValues.
 */
import { StyleSheet } from 'react-native';
import { AppColors, B1, B2 } from '@/common/theme';
import { t } from '@/core/i18n';
import type { CircleType } from '@/graphql/schemaTypes.generated';

/**
 * The texts are looked up on each call and not once at import, so they follow the current
 * language.
 */
export const getPrivacyValues = (isPublic: boolean) =>
  isPublic
    ? {
        value: t('Public'),
        description: t('Anyone can view this Circle'),
      }
    : {
        value: t('Private'),
        description: t('Only members can view this Circle'),
      };

export function CirclePrivacyType({ type }: { type: CircleType }) {
  // Any value other than 'public' is presented as private.
  const isPublic = type === 'public';
  const { value, description } = getPrivacyValues(isPublic);
  // The capitals come from the style alone; the text itself stays 'This Circle is Public', which
  // is what tests look for.
  return (
    <>
      <B1 style={[styles.line, { color: isPublic ? AppColors.selectedGreen : AppColors.text.gray }]}>
        {t('59307f0911c5725c30b50992c9bac26e', { defaultValue: 'This Circle is {{type}}', type: value })}
      </B1>
      <B2 style={styles.line}>{description}</B2>
    </>
  );
}

const styles = StyleSheet.create({ line: { fontWeight: 'bold', textAlign: 'center', textTransform: 'uppercase' } });
