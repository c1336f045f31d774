import { createContext, useContext } from 'react';

/** Toggles of the research project, as the server sends them; not the app's own feature flags. */
export type ProjectFeaturesRecord = { loading: boolean; error?: unknown; data?: Record<string, unknown> };

export const ProjectFeaturesContext = createContext<ProjectFeaturesRecord>({ loading: true });

export const useFeatures = () => useContext(ProjectFeaturesContext);
