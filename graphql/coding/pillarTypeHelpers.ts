import { ObservationType } from './codings';

export const PillarTypes = {
  Nutrition: 'nutrition',
  Activity: 'activity',
  Mindful: 'mindfulness',
  Sleep: 'sleep',
  Fasting: 'fasting',
} as const;
export type PillarTypes = (typeof PillarTypes)[keyof typeof PillarTypes];

const pillars: readonly string[] = Object.values(PillarTypes);
export const isPillarType = (text: string): text is PillarTypes => pillars.includes(text);

/** Only servings of food are observations. The other pillars are stored differently. */
export const getObservationType = (pillar: PillarTypes): ObservationType | undefined =>
  pillar === PillarTypes.Nutrition ? ObservationType.Nutrition : undefined;
