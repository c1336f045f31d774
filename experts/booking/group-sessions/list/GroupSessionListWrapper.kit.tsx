/*
 * Offers the group session list in four states for display: complete, discounted, empty and
 * loading.
 */
import { expertAccounts } from '@/core/config';
import { ConsentType } from '../../../widget/consentType';
import { DefaultGroupContent } from './DefaultGroupContent';
import { GroupSessionListWrapper } from './GroupSessionListWrapper';
import type { GroupSessionContentProps } from './StatefulGroupSessionList';

/**
 * Spread first in each entry, so a later prop replaces the shared one, as Discounted does with the
 * content component.
 */
const list = {
  account: expertAccounts.nutrition,
  GroupSessionContent: DefaultGroupContent,
  customerName: 'Maya Lindqvist',
  customerEmail: 'maya@example.org',
  consentType: ConsentType.oem,
};

/** Coupons belong to users, and the kit has none. */
const Discounted = ({ sessions, ...props }: GroupSessionContentProps) => (
  <DefaultGroupContent
    {...props}
    sessions={sessions.map(({ pricing, ...session }) => ({
      ...session,
      pricing: pricing && {
        ...pricing,
        discount: { discountedCost: (pricing.totalCost ?? 0) / 2, description: 'Half price' },
      },
    }))}
  />
);

/**
 * The empty state comes from a start date far in the future. The loading entry renders the content
 * directly with fixed props, so it remains in that state.
 */
export default {
  'all sessions': <GroupSessionListWrapper {...list} moneyBackGuarantee />,
  'with a coupon': (
    <GroupSessionListWrapper {...list} GroupSessionContent={Discounted} startDate={new Date().toISOString()} />
  ),
  'no sessions': <GroupSessionListWrapper {...list} startDate="2099-01-01" />,
  loading: <DefaultGroupContent loading sessions={[]} openGroupSession={() => {}} />,
};
