import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import { reducedFailure } from '@/core/monitoring';
import { errorFromInfo, errorWithInfo, type KWError } from './KWError';

type Situation = {
  title: () => string;
  description?: () => string;
  /** The separator between the description and the failure's own message, if that message is shown. */
  gap?: string;
  helpLink?: string;
};

const { helpPages } = settings;

const situations = {
  NETWORK_UNAVAILABLE: {
    title: () => t('Network Error'),
    description: () => t('Please try again later.'),
  },
  SIGN_IN_ERROR: {
    title: () => t('Login Error'),
    description: () => t('There was a problem logging in or setting up your account. Please try again.'),
    gap: '\n',
  },
  CONSENT_ERROR: {
    title: () => t('Consent Error'),
    description: () => t('There was a problem recording consent. Please try again.'),
    gap: '\n',
  },
  ERROR_UPDATING_FAST: {
    title: () => t('Error Updating'),
    description: () => t('There was a problem updating the fast. Please try again.'),
    gap: '\n',
  },
  ERROR_FAST_STARTS_IN_FUTURE: {
    title: () => t('Oops!'),
    description: () =>
      t(
        "Did you mean to select a time in the future to start your fast? We don't allow this because we can't be sure you will actually start your fast at that time.",
      ),
    helpLink: helpPages.fastTimes,
  },
  ERROR_FAST_ENDS_IN_FUTURE: {
    title: () => t('Oops!'),
    description: () =>
      t(
        "Did you mean to select a time in the future to end your fast? We don't allow this because we can't be sure you will actually end your fast at that time.",
      ),
    helpLink: helpPages.fastTimes,
  },
  ERROR_FAST_GOAL_DURATION_NEGATIVE: {
    title: () => t('Oops!'),
    description: () =>
      t(
        "Did you mean to set a start time for this fast that is AFTER the end time? We don't allow this because it results in a fast with a negative duration.",
      ),
    helpLink: helpPages.fastTimes,
  },
  ERROR_START_FAST_HARD_SET_TIME: {
    title: () => t('Oops!'),
    description: () =>
      t(
        'The time setting on your phone is not set to Automatic. We cannot start a fast because the start time will be wrong. Tap Help for instructions to change this setting.',
      ),
    helpLink: helpPages.automaticTime,
  },
  ERROR_DELETING_ITEM: {
    title: () => t('Error Deleting'),
    description: () => t('There was a problem with the delete. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_FAST: {
    title: () => t('Error Deleting'),
    description: () => t('There was a problem deleting the fast. Please try again.'),
    gap: '\n',
  },
  ERROR_JOINING_SUBSCRIPTION_CIRCLE: {
    title: () => t('This Circle charges a subscription fee to join'),
    description: () =>
      t('The feature is currently under development, double check that your app is up-to-date and check back later.'),
  },
  ERROR_JOINING_CIRCLE_RESTRICTION: {
    title: () => t('You do not meet the requirements to join this Circle.'),
    description: () => t('Tap the Circle’s “About” section to see what is required.'),
  },
  ERROR_JOINING_CIRCLE_RESTRICTION_INCOMPLETE_PROFILE: {
    title: () => t('You do not currently meet the requirements to join this Circle.'),
    description: () => t('Complete your profile to be eligible to join this Circle.'),
  },
  ERROR_ACCEPTING_INVITE: {
    title: () => t('error-accepting-generic-invite', { defaultValue: 'Error Accepting Invite' }),
    description: () => t('Please try again later.'),
    gap: '\n',
  },
  ERROR_JOINING_CIRCLE: {
    title: () => t('Error Joining Circle'),
    description: () => t('Please try again later.'),
    gap: '\n',
  },
  ERROR_INVITE_DOES_NOT_EXIST: {
    title: () => t('error-accepting-invite', { defaultValue: 'Error Accepting Invite' }),
    description: () => t('invite-no-longer-exists', { defaultValue: 'The invitation no longer exists.' }),
  },
  ERROR_INVITE_ALREADY_ACCEPTED: {
    title: () => t('error-accepting-invite', { defaultValue: 'Error Accepting Invite' }),
    description: () => t('invite-already-accepted', { defaultValue: 'The invitation has already been accepted' }),
  },
  ERROR_INVITE_UNEXPECTED_TYPE: {
    title: () => t('error-accepting-invite', { defaultValue: 'Error Accepting Invite' }),
    description: () =>
      t('invitation-unexpected-type', {
        defaultValue: 'Unexpected invitation type. Consider updating the app and try again.',
      }),
  },
  ERROR_JOINING_CIRCLE_INVITATION_NOT_FOUND: {
    title: () => t('Error Joining Circle'),
    description: () => t('The invitation to join this circle no longer exists.'),
    helpLink: helpPages.invitationGone,
  },
  ERROR_INVALID_EMAIL: {
    title: () => t('Invalid Email'),
    description: () => t('Double check that the email you provided is correctly formatted'),
  },
  ERROR_INVITATION_ALREADY_REVOKED: {
    title: () => t('Error Joining Organization'),
    description: () => t('This invitation has been cancelled and can not be reused.'),
  },
  ERROR_INVITATION_ALREADY_ACCEPTED: {
    title: () => t('Error Joining Organization'),
    description: () => t('This invitation has been accepted and can not be reused.'),
  },
  ERROR_INVITATION_ALREADY_REJECTED: {
    title: () => t('Error Joining Organization'),
    description: () => t('This invitation has been rejected and can not be reused.'),
  },
  ERROR_INVITATION_ALREADY_ACTED_UPON: {
    title: () => t('Error Joining Organization'),
    description: () => t('This invitation has already been acted upon and can not be reused.'),
  },
  ERROR_INVITATION_ALREADY_A_MEMBER: {
    title: () => t('Error Joining Organization'),
    description: () => t('The user is already a member of this organization.'),
  },
  ERROR_INVITATION_EMAIL_MISMATCH: {
    title: () => t('Error Joining Organization'),
    description: () =>
      t(
        'This invitation was sent to a user with a different email address and must be accepted with that email address.',
      ),
  },
  ERROR_ADDING_FAST: {
    title: () => t('Error Adding Fast'),
    description: () => t('There was a problem adding a fast. Please try again.'),
    gap: '\n',
  },
  ERROR_CREATING_FAST: {
    title: () => t('Error Creating Fast'),
    description: () => t('There was a problem creating a fast. Please try again.'),
    gap: '\n',
  },
  ERROR_CREATING_CIRCLE: {
    title: () => t('Error Creating Circle'),
    description: () => t('There was a problem creating a circle. Please try again.'),
    gap: '\n',
  },
  ERROR_UPLOADING_CIRCLE_IMAGE: {
    title: () => t('Error Uploading Circle Image'),
    description: () => t('There was a problem uploading the Circle Image.'),
    gap: '\n',
  },
  ERROR_SAVING_CIRCLE: {
    title: () => t('Error Saving Circle'),
    description: () => t('There was a problem saving this circle. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_CIRCLE: {
    title: () => t('Error Deleting Circle'),
    description: () => t('There was a problem deleting this circle. Please try again.'),
    gap: '\n',
  },
  ERROR_REMOVING_USER: {
    title: () => t('Error Removing User'),
    description: () => t('There was a problem removing the user from this circle. Please try again.'),
    gap: '\n',
  },
  ERROR_INVITING_CIRCLE_ADMIN_ALREADY_INVITED: {
    title: () => t('An Admin invite has already been sent to this address'),
    description: () => t('Ask the user to check their email or delete the pending invitation to resend'),
  },
  ERROR_INVITING_CIRCLE_ADMIN: {
    title: () => t('Something is not right'),
    description: () => t('There was an issue sending the invite to the email provided'),
    gap: '\n\n',
  },
  ERROR_DELETING_PENDING_CIRCLE_ADMIN_INVITATION: {
    title: () => t('Something is not right'),
    description: () =>
      t('issue-with-deleting-pending-circle-admin-invite', {
        defaultValue: 'There was an issue deleting the invitation',
      }),
    gap: '\n\n',
  },
  ERROR_REMOVING_CIRCLE_ADMIN: {
    title: () => t('Something is not right'),
    description: () =>
      t('issue-with-removing-circle-admin', {
        defaultValue: 'There was an issue removing user as a Circle Admin',
      }),
    gap: '\n\n',
  },
  ERROR_UPDATING_USER: {
    title: () => t('Error Updating User'),
    description: () => t('There was a problem updating this user. Please try again.'),
    gap: '\n',
  },
  ERROR_LOGGING_WEIGHT: {
    title: () => t('Error Logging Weight'),
    description: () => t('There was a problem logging your weight. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_WEIGHT: {
    title: () => t('Error Deleting Weight'),
    description: () => t('There was a problem deleting your weight. Please try again.'),
    gap: '\n',
  },
  ERROR_LOGGING_HEIGHT: {
    title: () => t('Error Logging Height'),
    description: () => t('There was a problem logging your height. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_HEIGHT: {
    title: () => t('Error Deleting Height'),
    description: () => t('There was a problem deleting your height. Please try again.'),
    gap: '\n',
  },
  ERROR_LOGGING_KETONES: {
    title: () => t('Error Logging Ketones'),
    description: () => t('There was a problem logging your ketones. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_KETONES: {
    title: () => t('Error Deleting Ketones'),
    description: () => t('There was a problem deleting your ketones. Please try again.'),
    gap: '\n',
  },
  ERROR_LOGGING_BREATH_KETONES: {
    title: () => t('Error Logging Breath Ketones'),
    description: () => t('There was a problem logging your breath ketones. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_BREATH_KETONES: {
    title: () => t('Error Deleting Breath Ketones'),
    description: () => t('There was a problem deleting your breath ketones. Please try again.'),
    gap: '\n',
  },
  ERROR_LOGGING_BODY_FAT_PERCENT: {
    title: () => t('Error Logging Body Fat Percent'),
    description: () => t('There was a problem logging your body fat percent. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_BODY_FAT_PERCENT: {
    title: () => t('Error Deleting Body Fat Percent'),
    description: () => t('There was a problem deleting your body fat percent. Please try again.'),
    gap: '\n',
  },
  ERROR_LOGGING_WAIST_CIRCUMFERENCE: {
    title: () => t('Error Logging Waist Circumference'),
    description: () => t('There was a problem logging your waist circumference. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_WAIST_CIRCUMFERENCE: {
    title: () => t('Error Deleting Waist Circumference'),
    description: () => t('There was a problem deleting your waist circumference. Please try again.'),
    gap: '\n',
  },
  ERROR_LOGGING_GLUCOSE: {
    title: () => t('Error Logging Glucose'),
    description: () => t('There was a problem logging your glucose. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_GLUCOSE: {
    title: () => t('Error Deleting Glucose'),
    description: () => t('There was a problem deleting your glucose. Please try again.'),
    gap: '\n',
  },
  ERROR_CREATING_GOAL: {
    title: () => t('Error Creating Goal'),
    description: () => t('There was a problem creating your goal. Please try again.'),
    gap: '\n',
  },
  ERROR_FACEBOOK_PERMISSIONS: {
    title: () => t('Facebook Sign In Error'),
    gap: '',
  },
  ERROR_SIGN_IN_WITH_APPLE: {
    title: () => t('Sign In With Apple Error'),
    description: () => t('There was an error signing in with Apple. Please try again.'),
    gap: '\n',
  },
  ERROR_UPDATING_MOOD: {
    title: () => t('Error Updating'),
    description: () => t('There was a problem updating your mood. Please try again.'),
    gap: '\n',
  },
  ERROR_CREATING_ACTIVITY: {
    title: () => t('Error Adding Activity'),
    description: () => t('There was a problem adding your Activity. Please try again.'),
    gap: '\n',
  },
  ERROR_UPDATING_ACTIVITY: {
    title: () => t('Error Updating Activity'),
    description: () => t('There was a problem updating your Activity. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_ACTIVITY: {
    title: () => t('Error Deleting Activity'),
    description: () => t('There was a problem deleting your Activity. Please try again.'),
    gap: '\n',
  },
  ERROR_CREATING_SLEEP: {
    title: () => t('Error Adding Sleep'),
    description: () => t('There was a problem adding your Sleep. Please try again.'),
    gap: '\n',
  },
  ERROR_UPDATING_SLEEP: {
    title: () => t('Error Updating Sleep'),
    description: () => t('There was a problem updating your Sleep. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_SLEEP: {
    title: () => t('Error Deleting Sleep'),
    description: () => t('There was a problem deleting your Sleep. Please try again.'),
    gap: '\n',
  },
  ERROR_CREATING_MEDITATING: {
    title: () => t('Error Adding Meditation'),
    description: () => t('There was a problem adding your Mindfulness Activity. Please try again.'),
    gap: '\n',
  },
  ERROR_UPDATING_MEDITATING: {
    title: () => t('Error Updating Meditation'),
    description: () => t('There was a problem updating your Mindfulness Activity. Please try again.'),
    gap: '\n',
  },
  ERROR_CREATING_NUTRITION: {
    title: () => t('Error Adding Nutrition'),
    description: () => t('There was a problem adding your Nutrition value. Please try again.'),
    gap: '\n',
  },
  ERROR_UPDATING_NUTRITION: {
    title: () => t('Error Updating Nutrition'),
    description: () => t('There was a problem updating your Nutrition value. Please try again.'),
    gap: '\n',
  },
  ERROR_DELETING_MINDFULNESS: {
    title: () => t('Error Deleting Mindfulness'),
    description: () => t('There was a problem deleting your mindfulness entry. Please try again.'),
    gap: '\n',
  },
  ERROR_SHARING: {
    title: () => t('Unable to Share'),
    description: () => t('There was a problem sharing your activity. Please try again.'),
    gap: '\n',
  },
  ERROR_LISTING_MARKETPLACE_APPLETS: {
    title: () => t('Error Listing Custom Tiles'),
    description: () => t('There was a problem retrieving the list of available custom tiles. Please try again.'),
  },
  ERROR_REFRESHING_MARKETPLACE_APPLETS: {
    title: () => t('Error Refreshing Custom Tiles'),
    description: () => t('There was a problem refreshing the list of available custom tiles. Please try again.'),
  },
  ERROR_LISTING_INSTALLED_APPLETS: {
    title: () => t('Error Listing Added Custom Tiles'),
    description: () => t('There was a problem retrieving the list of added custom tiles. Please try again.'),
  },
  ERROR_INSTALLING_APPLET: {
    title: () => t('Error Installing Custom Tile'),
    description: () => t('There was a problem installing the custom tile. Please try again.'),
  },
  ERROR_UNINSTALLING_APPLET: {
    title: () => t('Error Uninstalling Custom Tile'),
    description: () => t('There was a problem uninstalling the custom tile. Please try again.'),
  },
  ERROR_FETCHING_APPLET_INSTALLATION_STATUS: {
    title: () => t('Error Fetching Tile Installation Status'),
    description: () => t('There was a problem fetching the installation status of this tile.'),
  },
  ERROR_OPENING_APPLET: {
    title: () => t('Error Displaying Tile Content'),
    description: () => t('There was a problem displaying the content of this tile. Please try again.'),
  },
  ERROR_HANDLING_APPLET_ACTION: {
    title: () => t('Error Processing Applet Action'),
    description: () => t('There was a problem processing the applet action. Please try again.'),
  },
  ERROR_LISTING_CHALLENGES: {
    title: () => t('Error Listing Challenges', { defaultValue: 'Error Listing Challenges' }),
    description: () =>
      t('There was a problem retrieving the list of available challenges. Please try again.', {
        defaultValue: 'There was a problem retrieving the list of available challenges. Please try again.',
      }),
  },
  ERROR_REFRESHING_CHALLENGES: {
    title: () => t('Error Refreshing Challenges', { defaultValue: 'Error Refreshing Challenges' }),
    description: () =>
      t('There was a problem refreshing the list of available challenges. Please try again.', {
        defaultValue: 'There was a problem refreshing the list of available challenges. Please try again.',
      }),
  },
  ERROR_LISTING_LIKERS: {
    title: () => t('Error Listing Users'),
    description: () => t('There was a problem retrieving the list of users who liked the update. Please try again.'),
  },
  ERROR_ENROLLING_IN_PROGRAM: {
    title: () => t('da2a981c0c5475b119541fc8cb3a9d3f', { defaultValue: 'Error Joining the Program' }),
    description: () =>
      t('511f887ca1545d8cd0e1de569730ef96', {
        defaultValue: 'There was a problem enrolling in the program. Please try again.',
      }),
  },
  ERROR_FETCHING_PROGRAM_ENROLLMENTS: {
    title: () => t('ada289c1d05475b119541fc8cb3ad9f3', { defaultValue: 'Error fetching program enrollments' }),
    description: () =>
      t('511f887ca1545d8cd0e1de567930ef96', {
        defaultValue: 'There was a problem fetching the program enrollments. Please try again.',
      }),
  },
  ERROR_DISPLAYING_POST: {
    title: () => t('Error displaying post'),
    description: () => t('There was a problem retrieving the post. Please try again.'),
  },
  ERROR_LOADING_PILLAR_DATA: {
    title: () => t('Error loading pillar'),
    description: () => t("Sorry, we can't get your pillar information right now. Please try again later."),
  },
  ERROR_SYNCING_WEARABLES: {
    title: () => t('Error syncing wearable data'),
    description: () => t('There was a problem syncing your wearable data. We will try again shortly.'),
  },
  ERROR_ONBOARDING_GUIDE: {
    title: () => t('Error onboarding guide'),
    description: () => t('There was a problem onboarding guide. Please try again later.'),
  },
  ERROR_SELECTING_PHOTO: {
    title: () => t('Error Selecting Photo'),
    description: () => t('There was a problem selecting your photo. Please try again later.'),
  },
  ERROR_UPLOADING_PHOTO: {
    title: () => t('Error Uploading Photo'),
    description: () => t('There was a problem uploading your photo. Please try again later.'),
  },
  ERROR_CREATING_STRIPE_CHECKOUT_SESSION: {
    title: () => t('Error connecting to payment service'),
    description: () => t('There was a problem connecting to the payment server. Please try again later.'),
  },
  ERROR_FETCHING_STRIPE_DETAILS: {
    title: () => t('Error Fetching Stripe Details'),
    description: () => t('There was a problem fetching your Stripe account information. Please try again later.'),
  },
  ERROR_ONBOARDING_WITH_STRIPE: {
    title: () => t('Error navigating to Stripe'),
    description: () => t('There was a problem connecting with the Stripe server. Please try again later.'),
  },
  GENERIC_ERROR: {
    title: () => t('Something is not right.'),
    description: () => t('Please try again later.'),
  },
} satisfies Record<string, Situation>;

function errorIn({ title, description, gap, helpLink }: Situation, failure: unknown) {
  const { message: reason } = reducedFailure(failure);
  const message = gap !== undefined && reason ? gap + reason : '';
  return errorWithInfo(failure, { title: title(), description: (description?.() ?? '') + message, helpLink });
}

const factories = <Name extends string>(table: Record<Name, Situation>) =>
  Object.fromEntries(
    Object.entries<Situation>(table).map(([name, situation]) => [
      name,
      (failure: unknown) => errorIn(situation, failure),
    ]),
  ) as Record<Name, (failure: unknown) => KWError>;

/** A factory for each error shown to the user. The first two take no underlying failure. */
export const errors = {
  USER_BANNED: () =>
    errorFromInfo({
      title: t('Your ability to create posts has been suspended due to violating our community guidelines.'),
      description: t('If you feel this was done in error, please visit the Settings Screen to contact us.'),
    }),
  INVALID_CREDENTIALS: () =>
    errorFromInfo({
      title: t('Invalid Credentials'),
      description: t('The username and/or password you provided are not valid. Please try again.'),
    }),
  ...factories(situations),
};
