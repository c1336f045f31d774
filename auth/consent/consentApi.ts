import { isAxiosError } from 'axios';
import { codeSystems } from '@/core/config';
import { type ConsentDirective, restApiClient } from '@/core/rest';
import type { ConsentForm, DataReplicationAccounts } from './consentForm';

export const NORVALE_FHIR_SOURCE_SYSTEM = codeSystems.source;

type Provisions = ConsentDirective['except'];

/** A consent that the user still has to give for a project. */
export type RequiredConsent = {
  form: ConsentForm;
  except?: Provisions;
  projectId: string;
  /** Undefined if the project has never asked this user for consent. */
  directiveId?: string;
};

export async function fetchConsentDirectives(projectId: string, account: string) {
  const { data } = await restApiClient.getConsentDirectives(projectId, account);
  return data?.items ?? [];
}

export async function fetchRequiredConsents(projectId: string, account: string): Promise<RequiredConsent[]> {
  return requiredConsentsAmong(await fetchConsentDirectives(projectId, account), projectId, account);
}

/** Like `fetchRequiredConsents`, for a caller that has already loaded the project's directives. */
export async function requiredConsentsAmong(
  directives: ConsentDirective[],
  projectId: string,
  account: string,
): Promise<RequiredConsent[]> {
  if (directives.length === 0) {
    const form = await fetchDefaultForm(projectId, account);
    return form ? [{ form, projectId }] : [];
  }
  return directives.flatMap(({ id, status, form, except }) =>
    status === 'proposed' && form ? [{ form, except, projectId, directiveId: id }] : [],
  );
}

/** Returns undefined if the project has no form. */
async function fetchDefaultForm(projectId: string, account: string) {
  try {
    const { data } = await restApiClient.getDefaultConsent(projectId, account);
    return data || undefined;
  } catch (failure) {
    if (isAxiosError(failure) && failure.response?.status === 404) return undefined;
    throw failure;
  }
}

export async function recordConsentDirective(
  { directiveId, projectId }: Pick<RequiredConsent, 'directiveId' | 'projectId'>,
  account: string,
  accepted: boolean,
) {
  if (directiveId) await restApiClient.updateConsentDirective(directiveId, account, accepted);
  else await restApiClient.updateProjectConsentDirective(projectId, account, accepted);
}

/** Derives from the directive's permissions which account's data is copied into this one. */
export function detectDataReplicationAccounts({
  destinationAccountId,
  directive,
}: {
  destinationAccountId: string;
  directive: { except?: Provisions };
}): DataReplicationAccounts | undefined {
  const source = directive.except
    ?.filter(({ type }) => type === 'permit')
    .flatMap((provision) => provision.class ?? [])
    .find(({ system, code }) => system === NORVALE_FHIR_SOURCE_SYSTEM && code);
  return source && { source: source.code, destination: destinationAccountId };
}
