/*
 * Keeps the active project and the user's subject in it for the screens below. The account context
 * decides whose projects and subjects are read. When both lists and the stored id are there, a
 * layout effect selects the remembered project or the first one, and stores the result. A change
 * of account clears the selection during render, which lets the same effect choose again from the
 * new account's lists.
 */
import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { useActiveAccount } from './useActiveAccount';
import { type SubjectProject, useMe } from './useMe';
import { useStoredId } from './useStoredId';
import { type Project, useSubjectProjects } from './useSubjectProjects';

type ActiveProjectContextValue = {
  activeProject?: Project;
  activeSubjectId?: string;
  setActiveProjectId: (projectId: string) => Promise<void>;
  isLoading: boolean;
  isFetched: boolean;
  error?: Error | null;
};

const ActiveProjectContext = createContext<ActiveProjectContextValue>({
  setActiveProjectId: () => Promise.reject(),
  isLoading: true,
  isFetched: false,
});

export const useActiveProject = () => useContext(ActiveProjectContext);

/** The wanted project if the user takes part in it, or else the first one. */
function chooseProject(wantedId: string | undefined, projects: Project[] = [], subjects: SubjectProject[] = []) {
  // A project counts only together with a subject in it. With projects A and B and a subject s2 in
  // B, wanting B gives B with s2, while A gives undefined.
  const withSubject = (project: Project | undefined) => {
    const subject = project && subjects.find(({ projectId }) => projectId === project.id);
    return subject && { project, subjectId: subject.subjectId };
  };
  const wanted = wantedId ? withSubject(projects.find(({ id }) => id === wantedId)) : undefined;
  if (wantedId && !wanted) console.warn('Ignoring attempt to set invalid projectId', wantedId);
  return wanted ?? withSubject(projects[0]);
}

export function ActiveProjectContextProvider({ children }: PropsWithChildren) {
  const { account } = useActiveAccount();
  const projects = useSubjectProjects();
  const subjects = useMe();
  const { id: storedId, isLoading: isReading, storeId } = useStoredId('selectedProjectIdKey');
  // The account id is kept with the choice so that the next line can tell when the choice belongs
  // to another account.
  const [active, setActive] = useState<{ accountId?: string; project: Project; subjectId: string }>();
  // Not in an effect: the children would still request the old account's project.
  if (active && active.accountId !== account?.id) setActive(undefined);

  const select = useCallback(
    async (wantedId: string | undefined) => {
      const chosen = chooseProject(wantedId, projects.data, subjects.data);
      if (!chosen) return;
      // Set before the id is stored, so the choice holds for this session even if storing fails.
      // The rejection then reaches whoever called `setActiveProjectId`.
      setActive({ ...chosen, accountId: account?.id });
      await storeId(chosen.project.id);
    },
    [projects.data, subjects.data, account?.id, storeId],
  );

  // Waiting for the stored id matters: otherwise the first project would be selected and stored
  // over the remembered one. Empty lists leave nothing to select.
  const canSelect = !!projects.data?.length && !!subjects.data?.length && !isReading;
  useLayoutEffect(() => {
    // If it isn't stored, the next start chooses again.
    if (!active && canSelect) select(storedId).catch(() => undefined);
  }, [active, canSelect, storedId, select]);

  // These cover the two reads but not the stored id, so `isFetched` can be true while there is no
  // active project yet.
  const isLoading = projects.isLoading || subjects.isLoading;
  const isFetched = projects.isFetched && subjects.isFetched;
  const error = projects.error ?? subjects.error;
  const value = useMemo(
    () => ({
      activeProject: active?.project,
      activeSubjectId: active?.subjectId,
      setActiveProjectId: select,
      isLoading,
      isFetched,
      error,
    }),
    [active, select, isLoading, isFetched, error],
  );
  return <ActiveProjectContext value={value}>{children}</ActiveProjectContext>;
}
