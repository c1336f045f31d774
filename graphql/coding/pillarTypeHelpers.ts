import { ObservationType } from './codings';

export enum PillarTypes {
  Nutrition = 'nutrition',
  Activity = 'activity',
  Mindful = 'mindfulness',
  Sleep = 'sleep',
  Fasting = 'fasting',
}

const pillars: readonly string[] = Object.values(PillarTypes);
export const isPillarType = (text: string): text is PillarTypes => pillars.includes(text);

/** Only servings of food are observations; the other pillars are kept in other ways. */
export const getObservationType = (pillar: PillarTypes): ObservationType | undefined =>
  pillar === PillarTypes.Nutrition ? ObservationType.Nutrition : undefined;
