import { AppColors } from '@/common/theme/AppColors';

/** Tones of one subject: most drawings take two of them. */
export type Tones = {
  dark: string;
  base: string;
  pale: string;
};

const channels = (colour: string) => [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));

/** Blends the fraction `part` of `colour` into `other`. The result is opaque. */
export function mixed(colour: string, other: string, part: number) {
  const others = channels(other);
  const mix = channels(colour).map((channel, index) => Math.round(channel * part + (others[index] ?? 0) * (1 - part)));
  return `#${mix.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

const { pillar, white, mood, graphs } = AppColors;
export const ink = AppColors.text.dark;
export const paper = white;

export const tones = (dark: string, base: string, pale = mixed(base, white, 0.25)): Tones => ({ dark, base, pale });

/** By the values of `PillarTypes`. */
export const pillarTones = {
  activity: tones(pillar.red, pillar.activity, pillar.activityGraph),
  fasting: tones(graphs.breathKetones.start, pillar.fasting, pillar.fastingGraph),
  mindfulness: tones(mood.orange, pillar.mindfulness, pillar.mindfulGraph),
  nutrition: tones(AppColors.selectedGreen, pillar.nutrition, pillar.nutritionGraph),
  sleep: tones(pillar.sleepHighlight, pillar.sleep, pillar.sleepGraph),
};
