import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { ovraData } from '@/graphql/profile';
import type { RestrictionValues } from '../model/restrictions';
import { ConditionsList } from '../requirements/ConditionsList';
import { CircleAboutSection } from './CircleAboutSection';

type Props = {
  restrictionsData: { restrictions: RestrictionValues; isPreview: boolean; currentUserIsCircleAdmin: boolean };
};

/** Marks what the signed-in user doesn't meet, unless the circle is theirs. */
export function JoinRequirementsSection({
  restrictionsData: { restrictions, isPreview, currentUserIsCircleAdmin },
}: Props) {
  const userId = getAuthUserId();
  const { data } = ovraData.useQuery(userId, { skip: !userId || isPreview || currentUserIsCircleAdmin });
  return (
    <CircleAboutSection dividedList title={t('Requirements to join')}>
      <ConditionsList conditions={restrictions} hideUnset readOnly patient={data?.user?.patient} />
    </CircleAboutSection>
  );
}
