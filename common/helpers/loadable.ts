/** What a hook that loads something returns. `Ready` holds the fields that exist only once it has loaded. */
export type Loadable<Ready> =
  { kind: 'loading' } | { kind: 'failed'; error: unknown; retry: () => void } | ({ kind: 'ready' } & Ready);

/** For the hooks whose public API has `loading` and `error` fields. Other hooks return the `Loadable` itself. */
export const loadingFlags = (state: Loadable<unknown>) => ({
  loading: state.kind === 'loading',
  error: state.kind === 'failed' ? state.error : undefined,
  retry: state.kind === 'failed' ? state.retry : () => {},
});
