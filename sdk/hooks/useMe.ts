/*
 * Reads the user's own subjects and reduces the bundle to pairs of subject and project, cached per
 * account.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { useActiveAccount } from './useActiveAccount';
import { useKitQuery } from './useKitQuery';

export type SubjectProject = { subjectId: string; projectId?: string };

type SubjectBundle = {
  entry?: { resource: { id: string; meta?: { tag?: { system?: string; code?: string }[] } } }[];
};

/**
 * The project is the code of the first tag from the dataset system, and stays undefined without
 * such a tag. A bundle without `entry` gives null, because the query would fail on undefined.
 */
const subjectProjects = ({ entry }: SubjectBundle): SubjectProject[] | null =>
  entry?.map(({ resource }) => ({
    subjectId: resource.id,
    projectId: resource.meta?.tag?.find(({ system }) => system === codeSystems.dataset)?.code,
  })) ?? null;

/** The user's own subjects in the active account, with the project of each. */
export function useMe() {
  const { account, accountHeaders } = useActiveAccount();
  return useKitQuery({
    key: ['fhir/dstu3/$me', account?.id],
    enabled: !!accountHeaders,
    read: async (httpClient) =>
      subjectProjects((await httpClient.get<SubjectBundle>('/v1/fhir/dstu3/$me', { headers: accountHeaders })).data),
  });
}
