import type { QuestionnaireItemType, QuestionnaireResourceType, QuestionnaireStatus } from '@/graphql/schemaTypes';

/** An agreement: its first item is the text, its second the question whether one agrees. */
export type ConsentForm = {
  __typename?: 'Questionnaire';
  id?: string | null;
  title: string;
  status?: QuestionnaireStatus;
  resourceType?: QuestionnaireResourceType;
  version: string;
  item?: QuestionnaireItem[];
};

export type QuestionnaireItem = {
  __typename?: 'QuestionnaireItem';
  linkId?: string | null;
  code?: unknown;
  type?: QuestionnaireItemType;
  required?: boolean | null;
  option?: unknown;
  text?: string | null;
};

export const consentTitle = (form: ConsentForm) => form.title ?? '';
export const consentBody = (form: ConsentForm) => form.item?.[0]?.text ?? '';
export const consentCheckboxLabel = (form: ConsentForm) => form.item?.[1]?.text ?? '';

export const ConsentResult = { Accepted: 'Accepted', Declined: 'Declined' } as const;
export type ConsentResult = (typeof ConsentResult)[keyof typeof ConsentResult];

/** Where a research project's data comes from, and the account into which it is copied. */
export type DataReplicationAccounts = { source: string; destination: string };

/** One step of the consent screen. Without `onAccept` the form is there to be read only. */
export type ConsentFormEntry = {
  form: ConsentForm;
  dataReplicationAccounts?: DataReplicationAccounts;
  onAccept?: () => Promise<unknown>;
  onDecline?: () => Promise<unknown>;
};
