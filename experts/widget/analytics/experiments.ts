import { createContext, useContext } from 'react';

type OptimizeContextValue = { variants: Record<string, string | undefined>; loaded: boolean };

/** The variants of the widget's experiments by id. Only web pages load any, so the app shows the control of each. */
export const OptimizeContext = createContext<OptimizeContextValue>({ variants: {}, loaded: false });

export const useOptimizeContext = () => useContext(OptimizeContext);

/** The variant of an A/B experiment: "0" is the control. */
export function useABVariant(experimentId: string) {
  const variant = useOptimizeContext().variants[experimentId] || '0';
  if (variant.includes('-')) throw new Error('Requested an MV variant as if it were an A/B variant');
  return variant;
}
