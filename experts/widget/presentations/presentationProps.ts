import type { ReactNode } from 'react';
import type { ExpertBioProps } from '../display';
import { isWidgetStateWithExpertiseSource, type WidgetState } from '../state';
import type { WidgetT } from '../text';

type RenderProps = {
  error: unknown;
  loadingInitialData: boolean;
  openWidget: () => void;
  reloadWidget: () => void;
  widgetState: WidgetState;
};

/** What the host may set for a presentation. */
export type PresentationOptions = ExpertBioProps & {
  initialButtonText?: string;
  /** The title of the flyout and of the mobile bar. */
  flyoutContext?: string;
  /** The URL of a picture for the launcher, in place of the service's mark. */
  icon?: string;
  /** Renders the whole `Transparent` presentation. */
  render?: (props: RenderProps) => ReactNode;
  children?: ReactNode;
};

export type PresentationProps = PresentationOptions & {
  widgetState: WidgetState;
  /** True until the current initialisation has ended, and while a lazy widget waits for it. */
  loadingInitialData: boolean;
  /** Why the last initialisation failed. */
  error?: unknown;
  onConnectPress: () => void;
  /** Clears the error and initialises again. */
  onReloadData: () => void;
};

type ButtonTextProps = Pick<PresentationProps, 'initialButtonText' | 'widgetState' | 'loadingInitialData' | 'error'>;

export function getWidgetButtonText({
  initialButtonText,
  widgetState,
  loadingInitialData,
  error,
  t,
}: ButtonTextProps & { t: WidgetT }) {
  if (loadingInitialData) return t('loadingExperts', { defaultValue: 'Finding Available Experts' });
  if (error) return t('loadingError', { defaultValue: 'Service unavailable. Check again...' });
  if (!isWidgetStateWithExpertiseSource(widgetState))
    return t('noExpertsAvailable', { defaultValue: 'No experts available. Check again...' });
  if (initialButtonText) return initialButtonText;
  const expertName = widgetState.expertiseSourceData.name;
  return t('connectWithExpert', { defaultValue: 'Connect with {{expertName}}', expertName });
}

/** A press reloads if the last load has failed or found no expert. */
export const pressActionOf = ({ widgetState, error, onConnectPress, onReloadData }: PresentationProps) =>
  isWidgetStateWithExpertiseSource(widgetState) && !error ? onConnectPress : onReloadData;

export const DEFAULT_FLYOUT_CONTEXT = 'Want to talk to an expert?';
