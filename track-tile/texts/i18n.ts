import { t as translate } from '@/core/i18n';

const TRACK_TILE_UI = 'track-tile-ui';

/** This feature's texts have their own i18next namespace. */
export const t = (key: string, options?: Parameters<typeof translate>[1]) =>
  translate(key, { ns: TRACK_TILE_UI, ...options });

export { Trans } from '@/core/i18n';
