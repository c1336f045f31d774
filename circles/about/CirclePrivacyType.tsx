import { StyleSheet } from 'react-native';
import { AppColors, B1, B2 } from '@/common/theme';
import { t } from '@/core/i18n';
import type { CircleType } from '@/graphql/schemaTypes.generated';

export const getPrivacyValues = (isPublic: boolean) =>
  isPublic
    ? {
        value: t('3d067bedfe2f4677470dd6ccf64d05ed', { defaultValue: 'Public' }),
        description: t('c243e26879a0522a5aba7a5a712f1f4a', { defaultValue: 'Anyone can view this Circle' }),
      }
    : {
        value: t('47f9082fc380ca62d531096aa1d110f1', { defaultValue: 'Private' }),
        description: t('83ead347330c26ffbff3c5c40d690729', { defaultValue: 'Only members can view this Circle' }),
      };

export function CirclePrivacyType({ type }: { type: CircleType }) {
  const isPublic = type === 'public';
  const { value, description } = getPrivacyValues(isPublic);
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
