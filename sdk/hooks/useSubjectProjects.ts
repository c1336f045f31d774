/*
 * Loads the projects that the user's subjects belong to, after `useMe` has supplied their ids.
 */
import { useActiveAccount } from './useActiveAccount';
import { useKitQuery } from './useKitQuery';
import { useMe } from './useMe';

export type Project = { id: string };

export function useSubjectProjects() {
  const { account, accountHeaders } = useActiveAccount();
  const { data: subjects } = useMe();
  // Ids are encoded one by one, so that a comma within an id does not split it.
  const ids = subjects?.flatMap(({ projectId }) => (projectId ? encodeURIComponent(projectId) : [])) ?? [];
  return useKitQuery({
    key: [`${account?.id}-projects`],
    enabled: !!accountHeaders && ids.length > 0 && ids.length === subjects?.length,
    // Runs only if every subject has a project: with three subjects and two ids, no request is
    // sent.
    read: async (httpClient) => {
      const path = `/v1/projects?id=${ids.join(',')}`;
      return (await httpClient.get<{ items: Project[] }>(path, { headers: accountHeaders })).data.items;
    },
  });
}
