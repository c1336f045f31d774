import type { StackNavigationOptions } from '@react-navigation/stack';

type Transition = Pick<StackNavigationOptions, 'animation'>;

/** The stack navigator uses the phone's own transitions. */
export const screenTransition: Transition = {};
export const modalTransition: Transition = {};
