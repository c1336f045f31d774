/*
 * Builds props for the presentations from the reducer's initial state, with the expert put
 * straight into `expertiseSourceData`, where the presentations read it. Both press handlers do
 * nothing. Leaving out the argument gives the sample expert, while an explicit null is kept and
 * means nobody was found.
 */
import { APIConfig } from '@/core/config';
import { type Expert, getInitialState } from '../state';
import type { PresentationProps } from './presentationProps';

/**
 * Prices are in cents, so 150 is 1.50 a minute.
 */
export const sampleExpert: Expert = {
  id: 'omar',
  name: 'Omar Sayegh',
  online: true,
  available: true,
  costPerMinute: 150,
  noShowFee: null,
  recordingEnabled: false,
  bio: 'Physiotherapist. Finds exercises that fit into a day with a desk, a commute and no gym.',
  image: { url: `${APIConfig.appsBaseUrl}/pictures/people/omar-sayegh` },
  rating: { average: 4.7, count: 23 },
  account: { id: 'coaches', schedulingBlockSize: 30 },
  pricing: { costPerMinute: 150 },
};

const noop = () => undefined;

/** A widget that offers this expert, or has found nobody. */
export const sampleWidget = (expert: Expert | null = sampleExpert): PresentationProps => ({
  widgetState: { ...getInitialState({ account: 'coaches' }), expertiseSourceData: expert },
  loadingInitialData: false,
  onConnectPress: noop,
  onReloadData: noop,
});
