import { createContext, type PropsWithChildren, use } from 'react';
import { Dimensions } from 'react-native';

/** Keys of the tabs of a circle's screen. */
export const CircleDetailTabs = {
  Announcements: 'announcements',
  Members: 'members',
  Discussions: 'discussions',
  Challenges: 'challenges',
  ChallengeParticipants: 'challengeParticipants',
} as const;
export type CircleDetailTabs = (typeof CircleDetailTabs)[keyof typeof CircleDetailTabs];

export const TAB_BAR_HEIGHT = 48;

/** Takes the buttons and a name of three lines. */
const lowestHeader = 224;

/** The height of the collapsing header above the tab bar. It is whole, because scroll offsets are. */
export const circleHeaderHeight = Math.max(lowestHeader, Math.round(Dimensions.get('screen').height / 3.3));

const CircleDetailsCurrTabContext = createContext<CircleDetailTabs | null>(null);
const CircleDetailsMyTabContext = createContext<CircleDetailTabs | null>(null);

/** Provides the key of the selected tab. */
export function CircleDetailsCurrTabProvider(props: PropsWithChildren<{ currTabIndex: CircleDetailTabs }>) {
  return <CircleDetailsCurrTabContext value={props.currTabIndex}>{props.children}</CircleDetailsCurrTabContext>;
}

/** Provides the key of the tab that its children belong to. */
export function CircleDetailsMyTabProvider(props: PropsWithChildren<{ myTabIndex: CircleDetailTabs }>) {
  return <CircleDetailsMyTabContext value={props.myTabIndex}>{props.children}</CircleDetailsMyTabContext>;
}

/** Also true outside a circle's screen, where there are no tabs. */
export const useIsMyTabActive = () => use(CircleDetailsCurrTabContext) === use(CircleDetailsMyTabContext);
