/*
 * Shows a circle's description limited to six lines by ReadMoreText, either bare or under the
 * About page's section title.
 */
import { ReadMoreText } from '@/common/text';
import { t } from '@/core/i18n';
import { CircleAboutSection } from './CircleAboutSection';

type Props = { description: string };

/**
 * Kept apart from the titled version so that it can be used without a heading and divider.
 */
export const CircleDescription = ({ description }: Props) => (
  <ReadMoreText text={description} numberOfLines={6} testID="circleDescriptionPreviewText" />
);

export const CircleAboutDescription = ({ description }: Props) => (
  <CircleAboutSection title={t('description-title', { defaultValue: 'Description' })}>
    <CircleDescription description={description} />
  </CircleAboutSection>
);
