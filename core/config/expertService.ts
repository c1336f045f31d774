/** Settings of the expert service. Keep this file plain data: the local server imports it too. */

/** The account whose experts answer questions of each coach category. */
export const expertAccounts = {
  activity: 'd1636f8d-0e79-4a6d-a56b-4087a7bc375a',
  cancer: '24227dde-7fde-4653-b2bf-9ae87e16de41',
  fasting: '58798b49-6d9e-422e-aa0e-fdd87e7d0880',
  mentalhealth: '030588da-089f-466b-8b16-cd33b802e3c0',
  mindful: 'c5c3cfd2-ffc3-4694-a42e-bb09116de615',
  nutrition: '578c47bd-7c31-4a5d-be71-c994bcac994c',
  sleep: '61631f77-fabd-44b0-a529-9f8d47f9eb75',
  weightloss: '8cb6531e-9598-41b7-8ede-7a3d3d69b812',
};

/** The directory of the weight-loss account whose experts the app offers. */
export const weightLossDirectoryId = '83337f4f-03ff-4007-ad8a-4fad22495f2f';

/** The number from which the service calls both sides of a booked call. */
export const expertServicePhone = '+1 218-555-0142';

/** The web experiment service's ids of the widget's experiments. */
export const experimentIds = {
  priceInFloatingWidget: 'oyJZHTGQXMFb99oSQy4LeA',
  customerQuestionContext: 'KnuHZKo8kZ9FdVcb5uReiQ',
  solidScheduleButton: 'Wez-r902VZXwPBlZMCRcBA',
  movePriceBelowBio: 'K4VSpAQCoxgFc3ujxjXxmQ',
};
