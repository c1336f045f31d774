/*
 * Works out which research account is active and gathers the data that goes with it. The loader
 * keeps the accounts with the product QD, joins them with the user's patient mappings and picks
 * one in which the user is a patient. All reading and storing goes through the functions in
 * `sources`, called one after the other. If one of them rejects, so does the whole load.
 */
import { type Account, type ActiveAccountData, patientMappingsOf, type ResearchAccountData } from '@/common/contexts';
import { CONSUMER_ACCOUNT_ID } from '@/core/config';
import type { BasicAccountFragment } from '@/graphql/mainApiFragments.generated';

type AccountSources = {
  accounts: () => Promise<Account[]>;
  mappedAccounts: () => Promise<BasicAccountFragment[]>;
  selectedId: () => Promise<string | null>;
  select: (id: string) => Promise<void>;
  /** The account that the user has just joined, which takes precedence over the selected one. */
  joinedId?: string;
};

/**
 * Empty if no account has this id.
 */
const mappingsOf = (accounts: BasicAccountFragment[], id: string) =>
  accounts.filter((account) => account.id === id).flatMap(patientMappingsOf);

const headersFor = (id: string) => ({ 'Norvale-Account': id });

/** The fields that describe the chosen account. Undefined if the user isn't a patient in it. */
export function activeAccountFields(
  id: string,
  { accountsWithQD, qdPatientMappings }: Pick<ResearchAccountData, 'accountsWithQD' | 'qdPatientMappings'>,
) {
  const account = accountsWithQD.find((candidate) => candidate.id === id);
  const accountPatientMappings = qdPatientMappings[id];
  // The first mapping decides the project and the patient. The others are only passed on in the
  // list.
  const [first] = accountPatientMappings ?? [];
  if (!account || !accountPatientMappings || !first) return undefined;
  return {
    account,
    accountId: id,
    description: account.description,
    accountHeaders: headersFor(id),
    accountPatientMappings,
    projectId: first.projectId,
    patientId: first.patientId,
  };
}

export async function loadResearchAccounts(sources: AccountSources): Promise<ActiveAccountData> {
  const accountsWithQD = (await sources.accounts()).filter(({ products }) => products.includes('QD'));
  // Nothing else is requested for a user without such an account.
  if (!accountsWithQD.length) return { hasQDAccount: false };

  const mapped = await sources.mappedAccounts();
  const [ovraPatientMapping] = mappingsOf(mapped, CONSUMER_ACCOUNT_ID);
  // Accounts without mappings get no key, so a key stands for at least one mapping. The filter for
  // `candidates` relies on this.
  const qdPatientMappings = Object.fromEntries(
    accountsWithQD.map(({ id }) => [id, mappingsOf(mapped, id)] as const).filter(([, mappings]) => mappings.length),
  );
  const candidates = accountsWithQD.filter(({ id }) => qdPatientMappings[id]);
  const selectedId = await sources.selectedId();
  const candidate = (wanted?: string | null) => candidates.find(({ id }) => id === wanted);
  // An id that isn't among the candidates is passed over: if the user joined c without being a
  // patient there and had selected b, b is chosen.
  const chosen = candidate(sources.joinedId) ?? candidate(selectedId) ?? candidates[0];
  const active = chosen && activeAccountFields(chosen.id, { accountsWithQD, qdPatientMappings });
  if (!ovraPatientMapping || !active) {
    console.warn(`The user is no patient ${ovraPatientMapping ? 'in a research account' : 'of the consumer account'}`);
    return { hasQDAccount: false };
  }
  // Written only if the choice differs from the stored one. The early returns above leave the
  // stored one untouched.
  if (active.accountId !== selectedId) await sources.select(active.accountId);

  return {
    hasQDAccount: true,
    accountsWithQD,
    qdPatientMappings,
    ovraAccountHeaders: headersFor(CONSUMER_ACCOUNT_ID),
    ovraPatientMapping,
    ...active,
  };
}
