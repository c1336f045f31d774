/*
 * Takes the project ids from `useMe` and reads those projects for the active account, so this
 * request waits for the subjects.
 */
import { requireList, useRead } from '../api/useRead';
import { useActiveAccount } from './useActiveAccount';
import { useMe } from './useMe';

export type Project = { id: string };

const parse = ({ items }: { items: Project[] }) => requireList(items);

/** The projects that the user's subjects take part in. */
export function useSubjectProjects() {
  const { account, accountHeaders } = useActiveAccount();
  const { data: subjects = [] } = useMe();
  // Subjects without a project are left out here, which the count below notices: two subjects and
  // one id means no request.
  const ids = subjects.flatMap(({ projectId }) => (projectId ? encodeURIComponent(projectId) : []));
  return useRead({
    key: [`${account?.id}-projects`],
    path: `/v1/projects?id=${ids.join(',')}`,
    headers: accountHeaders,
    enabled: !!accountHeaders && subjects.length > 0 && ids.length === subjects.length,
    parse,
  });
}
