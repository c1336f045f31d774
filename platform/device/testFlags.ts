/** What an automated run on a phone sets before it starts the app. There is none in this build. */
export type TestFlags = { isTestRun: boolean; overrides: Record<string, boolean> };

export const testFlags: TestFlags | undefined = undefined;
