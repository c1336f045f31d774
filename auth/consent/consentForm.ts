/** An agreement: the first item is its text, and the second is the question to accept it. */
export type ConsentForm = {
  __typename?: 'Questionnaire';
  /** Null unless the form came from the server. */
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

/** One step of the consent screen. Without `onAccept` the form is read-only. */
export type ConsentFormEntry = {
  form: ConsentForm;
  dataReplicationAccounts?: DataReplicationAccounts;
  onAccept?: () => unknown;
  onDecline?: () => unknown;
};

/** An agreement and the project that the server records it under. */
export type ConsentProject = { projectId: string; form: ConsentForm };

type Directive = { id: string; status: string; form?: { id?: string | null } };

/**
 * Whether the user has declined one of a project's agreements. The list is in the order of creation. A project can
 * propose an agreement again, so only the latest directive for each counts.
 */
export function hasDeclinedConsent(directives: readonly Directive[]) {
  const latest = new Map(directives.map(({ id, status, form }) => [form?.id ?? id, status]));
  return [...latest.values()].includes('rejected');
}
