/*
 * Provides sample elements of the two coaching banners under descriptive keys, including the
 * advice banner without an offer.
 */
import { APIConfig } from '@/core/config';
import { GroupSessionsBanner } from './GroupSessionsBanner';
import { PersonalizedAdviceBanner } from './PersonalizedAdviceBanner';

const portrait = (name: string) => `${APIConfig.appsBaseUrl}/pictures/people/${name}`;
/**
 * The price is in cents per minute, so the banner multiplies 150 by 30 and formats 4500 cents.
 */
const offer = { largePicture: portrait('priya'), smallPicture: portrait('tomas'), lowestCostPerMinute: 150 };

export default {
  advice: <PersonalizedAdviceBanner offer={offer} />,
  'advice without experts': <PersonalizedAdviceBanner />,
  'group sessions': <GroupSessionsBanner bodyText="Take your health goals to the next level" />,
};
