/*
 * Reads the subjects of the active account and reduces each to its id and its project. The account
 * id is part of the key, so accounts don't share a result.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { useRead } from '../api/useRead';
import { useActiveAccount } from './useActiveAccount';

export type SubjectProject = { subjectId: string; projectId?: string };

type SubjectBundle = {
  entry?: { resource: { id: string; meta?: { tag?: { system?: string; code?: string }[] } } }[];
};

/**
 * The project is the code of the first tag from the dataset system. Without such a tag,
 * `projectId` is undefined and the subject stays in the list.
 */
const parse = ({ entry }: SubjectBundle): SubjectProject[] | undefined =>
  entry?.map(({ resource }) => ({
    subjectId: resource.id,
    projectId: resource.meta?.tag?.find(({ system }) => system === codeSystems.dataset)?.code,
  }));

/** The user's own subjects in the active account, with the project of each. */
export function useMe() {
  const { account, accountHeaders } = useActiveAccount();
  return useRead({
    key: ['fhir/dstu3/$me', account?.id],
    path: '/v1/fhir/dstu3/$me',
    headers: accountHeaders,
    enabled: !!accountHeaders,
    parse,
  });
}
