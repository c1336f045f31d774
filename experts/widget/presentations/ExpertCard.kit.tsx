/*
 * Shows the card in four states, among them one without an expert after an error.
 */
import { ExpertCard } from './ExpertCard';
import { sampleExpert, sampleWidget } from './sampleWidget';

/**
 * A price of exactly 0 brings up the text for free calls.
 */
const free = { ...sampleExpert, online: false, image: null, pricing: { costPerMinute: 0 } };

export default {
  'with an expert': <ExpertCard {...sampleWidget()} />,
  free: <ExpertCard {...sampleWidget(free)} />,
  loading: <ExpertCard {...sampleWidget(null)} loadingInitialData />,
  failed: <ExpertCard {...sampleWidget(null)} error={new Error('Offline')} />,
};
