import type {
  AttachmentType,
  CircleRestrictionsInput,
  ExtensionIn,
  Features,
  FileType,
  ForumSettingsInput,
  GoalIn,
  ObservationIn,
  OfficialMoodType,
  PatientGender,
  ProcedureIn,
  Products,
  StripeConnectAccountStatusEnum,
} from '@/graphql/schemaTypes.generated';

/**
 * The row type of each table. Ids are unique within a table. A row is deleted with a user's account if it has their
 * `userId`, `patientId` or e-mail address, or if its id starts with their id as the first word. `eraseUser` must know of
 * any other trace.
 */
export type Rows = {
  settings: { id: string; value: string };
  people: Person;
  passwords: { id: string; salt: string; hash: string };
  sessions: { id: string; userId: string; clientId: string; refreshTokenEnded?: boolean };
  accounts: Account;
  memberships: { id: string; userId: string; accountId: string };
  projects: Project;
  patients: Patient;
  observations: Kept<ObservationIn>;
  procedures: Kept<ProcedureIn>;
  goals: Kept<GoalIn>;
  trackers: Tracker;
  installs: Install;
  directives: Directive;
  /** A project's consent form, by the project's id. */
  forms: { id: string; form: object };
  /** Feature flags by "project tag". */
  flags: { id: string; flags: Record<string, boolean> };
  clientSettings: { id: string; settings: object; lastUpdated: string };
  deviceEndpoints: { id: string; provider: string; application: string };
  /** What would have been sent by e-mail. The user is absent if the address was typed by somebody else. */
  messages: { id: string; userId?: string; to: string; subject: string; text: string; link?: string; sentAt: string };
  codes: Code;
  invitations: Invitation;
  identities: { id: string; userId: string; issuer: string; expiresAt: string };
  surveys: Survey;
  surveyResponses: SurveyResponse;
  wearables: Wearable;
  /** `bundled` names a seed's file in `cloud/media`. All other files are uploads. */
  files: { id: string; userId: string; type: string; bundled?: string };
  /** Upload URLs that haven't been used yet. One with a circle is for the circle's picture. */
  uploadUrls: { id: string; userId: string; fileId: string; fileType: FileType; circleId?: string };
  fasts: Fast;
  educationContent: EducationContent;
  partnerVideos: PartnerVideo;
  enrollments: Enrollment;
  activities: Activity;
  modules: Module;
  /** The web applications of the app store. */
  apps: App;
  installedApps: { id: string; userId: string; appId: string };
  circles: Circle;
  circleMembers: CircleMember;
  /** `linkCode` is the code of the latest link to the onboarding pages, which works once. */
  paymentsAccounts: {
    id: string;
    userId: string;
    status: StripeConnectAccountStatusEnum;
    lastFour?: string;
    linkCode?: string;
  };
  circleInvitations: CircleInvitation;
  posts: Post;
  reactions: { id: string; postId: string; userId: string; type: string };
  challenges: Challenge;
  challengeParticipants: ChallengeParticipant;
  notifications: Notification;
  /** Features that a user has switched off, by "user feature". */
  switchedOff: { id: string };
  expertAccounts: ExpertAccount;
  experts: Expert;
  groupSessions: GroupSession;
  expertBookings: ExpertBooking;
  coupons: Coupon;
};

export const tableNames = [
  'settings',
  'people',
  'passwords',
  'sessions',
  'accounts',
  'memberships',
  'projects',
  'patients',
  'observations',
  'procedures',
  'goals',
  'trackers',
  'installs',
  'directives',
  'forms',
  'flags',
  'clientSettings',
  'deviceEndpoints',
  'messages',
  'codes',
  'invitations',
  'identities',
  'surveys',
  'surveyResponses',
  'wearables',
  'files',
  'uploadUrls',
  'fasts',
  'educationContent',
  'partnerVideos',
  'enrollments',
  'activities',
  'modules',
  'apps',
  'installedApps',
  'circles',
  'circleMembers',
  'paymentsAccounts',
  'circleInvitations',
  'posts',
  'reactions',
  'challenges',
  'challengeParticipants',
  'notifications',
  'switchedOff',
  'expertAccounts',
  'experts',
  'groupSessions',
  'expertBookings',
  'coupons',
] as const satisfies (keyof Rows)[];

/** The initial rows of a data set. */
export type Seed = { [Name in keyof Rows]?: Rows[Name][] };

export type Person = {
  id: string;
  username: string;
  email: string;
  /** Whether the e-mail address is confirmed. Signing in fails until it is. */
  confirmed: boolean;
  /** Created by a sign-up rather than a seed, so the user has their own password. */
  signedUp?: boolean;
  givenName: string;
  familyName: string;
  createdAt: string;
  picture?: string;
  summary?: string;
  providers?: string[];
  mood?: { createdAt: string } & ({ moodType: OfficialMoodType } | { emoji: string; content: string });
  /** Ids of people whose posts this person doesn't want to see. */
  blocked?: string[];
  /** A banned user can neither write nor edit posts. */
  banned?: boolean;
};

export type Account = {
  id: string;
  name: string;
  owner?: string;
  logo?: string;
  description?: string;
  products: Products[];
  features?: Features[];
  /** The organisation's single sign-on protocol. */
  identityProvider?: 'OIDC' | 'SAML';
};

/** A research project is a dataset; its configuration fills the home screen. */
type Project = {
  id: string;
  accountId: string;
  name: string;
  appConfig?: AppConfig;
};

export type AppConfig = {
  homeTab: {
    tiles: string[];
    /** URLs on this server are stored as paths, without the origin. */
    appTiles?: {
      id: string;
      title: string;
      icon: string;
      source: { url: string };
      callbackUrls: string[];
      clientId?: string;
      scope?: string;
    }[];
    connectTile?: object;
    circleTiles?: { circleId: string; circleName: string; buttonText?: string }[];
    trackTileSettings?: object;
    pillarSettings?: object;
    supportTileSettings?: object;
  };
  wearables: { ehrType: string }[];
  /** Icons are stored as paths too. */
  brand: { id: string; icons?: Record<string, string> } & Record<string, unknown>;
};

export type Code = {
  id: string;
  purpose: 'confirmation' | 'password' | 'passcode';
  code: string;
  /** Milliseconds since 1970. */
  expiresAt: number;
  wrongGuesses?: number;
};

/** An e-mail invitation to join a project. */
export type Invitation = {
  id: string;
  email: string;
  accountId: string;
  projectId: string;
  code: string;
  expiresAt: string;
  accepted?: boolean;
};

export type Survey = { id: string; title: string; description: string; item: SurveyItem[] };

export type SurveyItem = {
  linkId: string;
  text: string;
  type: 'group' | 'text' | 'choice' | 'attachment';
  required?: boolean;
  option?: string[];
  item?: SurveyItem[];
  modifierExtension?: { valueString: string }[];
};

/** The answers to one survey assignment. */
export type SurveyResponse = {
  id: string;
  projectId: string;
  patientId: string;
  surveyId: string;
  status: 'in-progress' | 'completed';
  meta: { tag: { system: string; code: string }[] };
  answers?: Record<string, string>;
};

export type Wearable = {
  id: string;
  userId: string;
  accountId: string;
  ehrType: string;
  /** Defaults to the name of its kind. */
  name?: string;
  enabled: boolean;
  status?: 'NEEDS_AUTHORIZATION' | 'SYNCING' | 'FAILURE';
  failureCode?: string;
  lastSync?: string;
  meta?: object;
  syncTypes: string[];
};

export type Fast = {
  id: string;
  userId: string;
  start: string;
  end?: string | null;
  /** Seconds. */
  goalDuration?: number | null;
  deleted?: boolean;
};

export type EducationContent = {
  id: string;
  title: string;
  description: string;
  type: 'article' | 'video';
  url: string;
  thumbnail: string;
  publishedDate: string;
  status: 'active' | 'pending';
  /** Codes of the terminology that it explains. */
  codes?: string[];
  /** Language tag; English when absent. */
  language?: string;
};

/** A user's enrollment in a programme. */
type Enrollment = {
  id: string;
  userId: string;
  account: string;
  project: string;
  patientId: string;
  programSlug: string;
  status: string;
  creationDate: string;
  enrollmentScheduledTime?: string;
};

/** One step of a programme. One with a survey is done when the survey has been answered. */
type Activity = {
  id: string;
  userId: string;
  title: string;
  text: string;
  done?: boolean;
  /** The article or video that it asks the user to open. */
  contentId?: string;
  surveyResponseId?: string;
};

export type PartnerVideo = {
  id: string;
  title: string;
  description: string;
  /** Seconds. */
  duration: number;
  category: string;
  intensity: string;
  thumbnail?: string;
  /** Absent for a video that nobody may play. */
  file?: string;
};

export type App = { id: string; name: string; description: string; authorDisplay: string; image: string; url: string };

/** An item of the marketplace, which installs either an app or a programme. */
export type Module = {
  id: string;
  title: string;
  description: string;
  tags: string[];
  isTest?: boolean;
  entitlements?: string[];
  /** Cents. */
  monthlyPrice?: number;
} & ({ appId: string } | { programSlug: string });

export type Circle = {
  id: string;
  name: string;
  description: string;
  type: 'public' | 'private';
  ownerId: string;
  accountId?: string;
  image?: string;
  topicFocus?: string[];
  preferredLanguage?: string;
  geographicalArea?: string;
  restrictions?: CircleRestrictionsInput;
  /** The fee is in cents a month. */
  subscription?: { fee: number; currency: 'usd' };
  /** The owner's entry in the expert service. */
  coach?: { account: string; expertId: string };
  /** Without these, members may do everything. */
  forumSettings?: Partial<ForumSettingsInput>;
};

export type CircleMember = { id: string; circleId: string; userId: string; joinedAt: string; isAdmin?: boolean };

export type CircleInvitation = {
  id: string;
  circleId: string;
  /** Only this user, or whoever has this e-mail address, may respond. A shared link's invitation has neither. */
  userId?: string;
  email?: string;
  /** Accepting makes the user an admin of the circle. */
  asAdmin?: boolean;
  accepted?: boolean;
};

export type Post = {
  id: string;
  /** The circle of a top-level post, the post of a comment, the comment of a reply. */
  parentId: string;
  /** Absent in private messages. */
  circleId?: string;
  priority: 'STANDARD' | 'ANNOUNCEMENT';
  message: string;
  authorId: string;
  createdAt: string;
  lastModifiedAt?: string;
  deletedAt?: string;
  systemGenerated?: boolean;
  files?: Attachment[];
  /** When the virus scan of the post's document ends. Until then the post is PROCESSING. */
  scannedAt?: string;
  event?: PostEvent;
};

/** URLs on this server are stored as paths, without the origin. */
export type Attachment = {
  type: AttachmentType;
  subType: string;
  /** The id of the file or of the group session. */
  externalId: string;
  fileName?: string;
  path?: string;
  poster?: string;
};

export type PostEvent =
  | { type: 'WeeklyWinners'; date: string; winners: { userId: string; place: number; weeklyZqp: number }[] }
  | { type: 'ChallengeStarted' | 'ChallengeEnded'; challengeId: string }
  | { type: 'ChallengeRaffleWinners'; challengeId: string; userIds: string[] };

export type Challenge = {
  id: string;
  name: string;
  description: string;
  /** Calendar dates. The end is the last day. */
  startDate: string;
  endDate: string;
  sourceCircleId: string;
  /** The participants' own circle. */
  circleId: string;
  /** In US cents. A competition has one for each place. */
  rewards: number[];
} & (
  | { mode: 'Competition' }
  | { mode: 'Completion'; threshold: number; thresholdCount: number; raffleWinners?: number }
);

/** The row stays when the user leaves the challenge's circle, and then counts as abandoned. */
type ChallengeParticipant = { id: string; challengeId: string; userId: string };

/** `__typename` determines which of the optional fields are set. */
export type Notification = {
  id: string;
  userId: string;
  __typename: string;
  time: string;
  /** In English, with `{{name}}` for each of the `values`. */
  fullText: string;
  values?: Record<string, string>;
  postId?: string;
  replyPostId?: string;
  circleId?: string;
} & Record<string, unknown>;

/** The person as a research subject: one patient for each account and project. */
export type Patient = {
  id: string;
  userId: string;
  accountId: string;
  projectId: string;
  birthDate?: string;
  gender?: PatientGender | null;
  address?: { use?: string; postalCode?: string; country?: string; state?: string; city?: string }[];
  extension?: ExtensionIn[] | null;
  privacy?: Record<string, 'PUBLIC' | 'PRIVATE'>;
};

/** A stored health record, with the account and patient it belongs to. */
export type Kept<Resource> = Omit<Resource, 'id'> & { id: string; accountId: string; patientId: string };

export type Tracker = {
  id: string;
  /** Empty for a tracker that every project may use. */
  projectIds: string[];
  name: string;
  description: string;
  resourceType: 'Observation' | 'Procedure';
  system: string;
  code: string;
  color: string;
  icon: string;
  units: TrackerUnit[];
};

export type TrackerUnit = {
  code: string;
  unit: string;
  system: string;
  display: string;
  displayOne?: string;
  displayOther?: string;
  default?: boolean;
  target: number;
  increment?: number;
  quickAddAmount?: number;
  stepAmount?: number;
};

export type Install = {
  id: string;
  userId: string;
  accountId: string;
  metricId: string;
  unit: string;
  target: number;
  order: number;
};

export type Directive = {
  id: string;
  userId: string;
  accountId: string;
  projectId: string;
  status: 'proposed' | 'active' | 'rejected';
  form: object;
  except?: { type: string; class: { system: string; code: string }[] }[];
};

/** An account of the expert service, and what its booking dialog offers besides the experts. */
export type ExpertAccount = {
  id: string;
  /** In minutes: calls are priced by blocks of this length. Absent for a price by the minute. */
  blockSize?: number;
  /** The part of the text between {{link}} and {{/link}} opens the page. */
  terms?: { text: string; path: string };
  skills?: { id: string; label: string; skills: { tag: string; label: string }[] }[];
  /** Pages to read before a call. */
  preCallSteps?: { title: string; path: string; frameable?: boolean }[];
  /** Lists the group sessions of all accounts. */
  gathersSessions?: boolean;
};

export type Expert = {
  id: string;
  accountId: string;
  name: string;
  bio: string;
  picture: string;
  /** Whether the expert can take a video now. */
  online: boolean;
  /** Whether the expert can take a call now. */
  available: boolean;
  /** Cents. */
  costPerMinute: number;
  /** Cents, charged for a missed scheduled call. */
  noShowFee?: number;
  /** Paid without a card, for example by invoice. */
  billedLater?: boolean;
  tags: string[];
  directories?: string[];
  calendar: Calendar;
  /** Newest first. */
  reviews: { createdAt: string; rating: number; text?: string; reply?: string }[];
};

/** The times for scheduled calls, counted from today, so that old data still has free ones. */
export type Calendar = {
  /** How many days ahead can be booked. */
  days: number;
  /** Skips days: with 3, only every third one from today on can be booked. */
  everyDays?: number;
  /** Hours of the day. */
  from: number;
  to: number;
  /** Length of a call. */
  minutes: number;
};

export type GroupSession = {
  id: string;
  expertId: string;
  title: string;
  description: string;
  tags: string[];
  startTime: string;
  /** In milliseconds. Once it has started, such a session is offered again for its next date. */
  repeatsEvery?: number;
  minutes: number;
  /** The number of weekly parts of a series. */
  parts?: number;
  /** Cents. */
  totalCost: number;
  /** Cents, charged for each missed part. */
  noShowFee?: number;
  maxCustomers: number;
  openSpots: number;
  picture?: string;
  video?: string;
};

export type ExpertBooking = {
  id: string;
  expertId: string;
  sessionId?: string;
  startTime: string;
};

/** A discount on the user's next paid call or group session. */
export type Coupon = {
  id: string;
  userId: string;
  creationDate: string;
  description: string;
  percentOff: number;
  /** How many minutes of a call are cheaper. */
  minutes: number;
  /** Given by the user's employer. */
  isWellness?: boolean;
  isUsed?: boolean;
};
