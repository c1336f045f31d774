import {
  BasicAccountFragmentDoc as BasicAccount,
  BasicFastFragmentDoc as BasicFast,
  BasicGoalFragmentDoc as BasicGoal,
  BasicUserFragmentDoc as BasicUser,
  BasicUserWithOvraPointsFragmentDoc as BasicUserWithOvraPoints,
  BasicUserWithTotalPointsFragmentDoc as BasicUserWithTotalPoints,
  BasicUserWithWeeklyPointsFragmentDoc as BasicUserWithWeeklyPoints,
  FullCodeableObservationFragmentDoc as FullCodeableObservation,
  FullComponentCodeableObservationFragmentDoc as FullComponentCodeableObservation,
  FullComponentObservationFragmentDoc as FullComponentObservation,
  FullObservationFragmentDoc as FullObservation,
  FullProcedureFragmentDoc as FullProcedure,
  MoodV2FragmentDoc as MoodV2,
  PrivateMessageUserFragmentDoc as PrivateMessageUser,
  ProfileUserFragmentDoc as ProfileUser,
  ProfileUserProfileFragmentDoc as ProfileUserProfile,
  UserWithFastFragmentDoc as UserWithFast,
  UserWithFast_MoodV2FragmentDoc as UserWithFast_MoodV2,
} from './mainApiFragments.generated';

export { BasicFast, MoodV2 };

/** Fragments for reading and writing cached objects by hand. */
export default {
  BasicAccount,
  BasicFast,
  BasicGoal,
  BasicUser,
  BasicUserWithOvraPoints,
  BasicUserWithTotalPoints,
  BasicUserWithWeeklyPoints,
  FullCodeableObservation,
  FullComponentCodeableObservation,
  FullComponentObservation,
  FullObservation,
  FullProcedure,
  MoodV2,
  PrivateMessageUser,
  ProfileUser,
  ProfileUserProfile,
  UserWithFast,
  UserWithFast_MoodV2,
};
