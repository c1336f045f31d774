export { BackButton } from './BackButton';
export { closeScreen } from './closeScreen';
export { type ProfileParams, profileRoute, profileRouteName, profileTabAction, useProfileRoute } from './profileRoute';
export { createStackBuilder, defaultNavOptions } from './stackOptions';
