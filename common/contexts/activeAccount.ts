import { createContext, useContext } from 'react';
import type { BasicAccountFragment } from '@/graphql/mainApiFragments.generated';

export type Account = { id: string; name: string; description?: string; products: string[] };

export type PatientMapping = { accountId: string; projectId: string; patientId: string; accountName: string };

/** The projects of an account in which the user is a patient. */
export const patientMappingsOf = ({ id, name, patientMappings }: BasicAccountFragment): PatientMapping[] =>
  (patientMappings ?? []).flatMap(({ datasetId, patientId }) =>
    datasetId && patientId ? [{ accountId: id, projectId: datasetId, patientId, accountName: name ?? '' }] : [],
  );

type AccountHeaders = { 'Norvale-Account': string };

export type ResearchAccountData = {
  hasQDAccount: true;
  accountsWithQD: Account[];
  account: Account;
  accountId: string;
  description?: string;
  accountHeaders: AccountHeaders;
  accountPatientMappings: PatientMapping[];
  /** Has only the accounts with at least one mapping. The others can't become the active account. */
  qdPatientMappings: Record<string, PatientMapping[]>;
  ovraAccountHeaders: AccountHeaders;
  ovraPatientMapping: PatientMapping;
  projectId: string;
  patientId: string;
};

/** The fields of a research account are absent for a user who has none. */
export type ActiveAccountData =
  | ResearchAccountData
  | ({ hasQDAccount: false } & { [field in Exclude<keyof ResearchAccountData, 'hasQDAccount'>]?: undefined });

export type ActiveAccountRecord = {
  loading: boolean;
  error?: unknown;
  data?: ActiveAccountData;
  refetch: () => void;
  setActiveAccountId: (id: string) => Promise<void>;
  /** Reloads the accounts and activates the one that the user has just joined. */
  joinAccount: (id: string) => void;
};

export const ActiveAccountContext = createContext<ActiveAccountRecord>({
  loading: true,
  refetch: () => undefined,
  setActiveAccountId: () => Promise.resolve(),
  joinAccount: () => undefined,
});

export const useActiveAccount = () => useContext(ActiveAccountContext);
