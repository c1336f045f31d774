/*
 * Samples of the picture: without a badge, with three of the badges, and as a placeholder. The
 * organization sample uses the size and badge offset of the list's rows.
 */
import { CircularCircleImage } from './CircularCircleImage';

const owner = (userId: string) => ({ __typename: 'User', userId }) as const;
const owningAccount = { __typename: 'Account', id: 'harbor' } as const;
/**
 * Its presence alone brings up the lock. The picture doesn't read the fee.
 */
const subscription = { __typename: 'CircleSubscription', fee: 499, currency: 'usd' } as const;

export default {
  'without a picture': <CircularCircleImage circle={{ owner: owner('a') }} size={128} location="Dashboard" />,
  paid: <CircularCircleImage circle={{ owner: owner('b'), subscription }} size={128} location="Dashboard" />,
  challenge: <CircularCircleImage circle={{ purpose: 'CHALLENGE' }} size={128} location="Dashboard" />,
  'organization, in a row': (
    <CircularCircleImage circle={{ owningAccount }} size={48} location="Search" iconOffset={{ end: 0 }} />
  ),
  loading: <CircularCircleImage.Loading size={48} />,
};
