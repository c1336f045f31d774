/*
 * Lists a circle's join requirements read-only, together with the signed-in user's patient data to
 * compare them with.
 */
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { ovraData } from '@/graphql/profile';
import type { RestrictionValues } from '../model/restrictions';
import { ConditionsList } from '../requirements/ConditionsList';
import { CircleAboutSection } from './CircleAboutSection';

type Props = {
  restrictionsData: { restrictions: RestrictionValues; isPreview: boolean; currentUserIsCircleAdmin: boolean };
};

/** Lists a circle's requirements. Unless the signed-in user is an admin, it marks those that they don't meet. */
export function JoinRequirementsSection({
  restrictionsData: { restrictions, isPreview, currentUserIsCircleAdmin },
}: Props) {
  // In a preview, for an admin or without a signed-in user the query is skipped, so the list gets
  // no patient. The same holds until the query has answered, so the list has to cope with
  // undefined.
  const userId = getAuthUserId();
  const { data } = ovraData.useQuery(userId, { skip: !userId || isPreview || currentUserIsCircleAdmin });
  return (
    <CircleAboutSection dividedList title={t('Requirements to join')}>
      <ConditionsList conditions={restrictions} hideUnset readOnly patient={data?.user?.patient} />
    </CircleAboutSection>
  );
}
