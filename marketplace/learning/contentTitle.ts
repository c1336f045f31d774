/*
 * Gives the translated plural title of a content type; whatever isn't an article counts as video.
 */
import { t } from '@/core/i18n';
import type { EducationContentType } from '@/graphql/schemaTypes.generated';

export const contentTitle = (type: EducationContentType) => (type === 'article' ? t('Articles') : t('Videos'));
