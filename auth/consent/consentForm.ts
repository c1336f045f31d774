/** An agreement: its first item is the text, its second the question whether one agrees. */
export type ConsentForm = {
  __typename?: 'Questionnaire';
  /** Only forms of the server have one. */
  id: string | null;
  title?: string;
  status?: string;
  resourceType?: 'Questionnaire';
  version?: string;
  item?: QuestionnaireItem[];
};

export type QuestionnaireItem = {
  __typename?: 'QuestionnaireItem';
  linkId?: string | null;
  code?: null;
  type: string;
  required?: boolean | null;
  option?: null;
  text?: string;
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
  onAccept?: () => unknown;
  onDecline?: () => unknown;
};

/** An agreement as the server knows it. */
export type ConsentProject = { projectId: string; form: ConsentForm };
