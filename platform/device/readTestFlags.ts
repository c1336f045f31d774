/** The flags that an automated native test run sets before it launches the app. */
export type TestFlags = { isTestRun: boolean; overrides: Record<string, boolean> };

type Constants = { IS_APPIUM_RUN?: unknown; FEATURE_FLAGS?: unknown };

/** The Android module exports a boolean and a JSON string; the iOS module exports the string "true" and an object. */
export function readTestFlags(constants: Constants | null | undefined, isAndroid: boolean): TestFlags | undefined {
  if (!constants) return undefined;
  const { IS_APPIUM_RUN, FEATURE_FLAGS } = constants;
  const flags = typeof FEATURE_FLAGS === 'string' ? parse(FEATURE_FLAGS) : FEATURE_FLAGS;
  return {
    isTestRun: isAndroid ? Boolean(IS_APPIUM_RUN) : IS_APPIUM_RUN === 'true',
    overrides: Object.fromEntries(Object.entries(flags ?? {}).map(([name, value]) => [name, Boolean(value)])),
  };
}

/** This runs while modules load, where an exception would stop the app from starting. */
function parse(json: string): unknown {
  try {
    return JSON.parse(json || '{}');
  } catch {
    console.warn('FEATURE_FLAGS is not valid JSON, so no flag is overridden');
    return undefined;
  }
}
