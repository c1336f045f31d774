import { BaseNavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { APIConfig } from '@/core/config';
import { GroupSessionsBanner } from './GroupSessionsBanner';
import { PersonalizedAdviceBanner } from './PersonalizedAdviceBanner';

const portrait = (name: string) => `${APIConfig.appsBaseUrl}/pictures/people/${name}`;
const offer = { largePicture: portrait('priya'), smallPicture: portrait('tomas'), lowestCostPerMinute: 150 };

const withNavigation = (banner: ReactNode) => <BaseNavigationContainer>{banner}</BaseNavigationContainer>;

export default {
  advice: withNavigation(<PersonalizedAdviceBanner offer={offer} />),
  'advice without experts': withNavigation(<PersonalizedAdviceBanner />),
  'group sessions': withNavigation(<GroupSessionsBanner bodyText="Take your health goals to the next level" />),
};
