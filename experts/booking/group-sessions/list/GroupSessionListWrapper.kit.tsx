import { expertAccounts } from '@/core/config';
import { ConsentType } from '../../consentType';
import { DefaultGroupContent } from './DefaultGroupContent';
import { GroupSessionListWrapper } from './GroupSessionListWrapper';

const list = {
  account: expertAccounts.nutrition,
  GroupSessionContent: DefaultGroupContent,
  customerName: 'Maya Lindqvist',
  customerEmail: 'maya@example.org',
  consentType: ConsentType.oem,
};

export default {
  'all sessions': <GroupSessionListWrapper {...list} moneyBackGuarantee />,
  'with a coupon': (
    <GroupSessionListWrapper {...list} coupon="coupon-half-price" startDate={new Date().toISOString()} />
  ),
  'no sessions': <GroupSessionListWrapper {...list} startDate="2099-01-01" />,
  loading: <DefaultGroupContent loading sessions={[]} openGroupSession={() => {}} />,
};
