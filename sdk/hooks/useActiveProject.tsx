/*
 * Holds the context for the active project, which `useAppConfig` needs for its path. The provider
 * hands on the value of the context around it.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import type { Project } from './useSubjectProjects';

export type ActiveProjectContextValue = {
  activeProject?: Project;
  activeSubjectId?: string;
  setActiveProjectId: (projectId: string) => Promise<void>;
  isLoading: boolean;
  isFetched: boolean;
  error?: Error | null;
};

/**
 * Without a surrounding value the project counts as loading, and an attempt to select one rejects.
 */
const ActiveProjectContext = createContext<ActiveProjectContextValue>({
  setActiveProjectId: () => Promise.reject(),
  isLoading: true,
  isFetched: false,
});

export const useActiveProject = () => useContext(ActiveProjectContext);

export function ActiveProjectContextProvider({ children }: PropsWithChildren) {
  return <ActiveProjectContext value={useActiveProject()}>{children}</ActiveProjectContext>;
}
