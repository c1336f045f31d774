import { t } from '@/core/i18n';
import type { EducationContentType } from '@/graphql/schemaTypes.generated';

export const contentTitle = (type: EducationContentType) =>
  type === 'article'
    ? t('7978b606e7f71e42ee8f9c1b3326fe58', { defaultValue: 'Articles' })
    : t('554cfab3938e21d9270bd6b75931f96f', { defaultValue: 'Videos' });
