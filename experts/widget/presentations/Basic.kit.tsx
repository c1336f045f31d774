/*
 * Shows the plain button with an expert, while loading, after an error and with nobody available.
 */
import { Basic } from './Basic';
import { sampleWidget } from './sampleWidget';

export default {
  'with an expert': <Basic {...sampleWidget()} />,
  loading: <Basic {...sampleWidget(null)} loadingInitialData />,
  failed: <Basic {...sampleWidget(null)} error={new Error('Offline')} />,
  'nobody available': <Basic {...sampleWidget(null)} />,
};
