import { BrandColors } from '@/common/brand';
import { AppColors } from '@/common/theme';

/** The colours shared by this feature's views. Each tracker adds its own. */
export const colors = {
  accent: AppColors.ovraBlue,
  text: BrandColors.text.dusk,
  subText: BrandColors.text.main,
  label: AppColors.chroma.grey[400],
  mark: BrandColors.palette.grey,
  faded: AppColors.errorGray,
  white: BrandColors.white,
  border: BrandColors.divider,
  emptyPillar: BrandColors.gradients.dark.rowBackground,
  line: '#E4E7EA',
  panel: '#F1F8FB',
  shadow: 'rgba(0, 0, 0, 0.15)',
  link: '#0277BD',
  active: '#6DBA2D',
  failure: '#C62828',
  emptyBar: '#EEF0F2',
  glyph: '#262C32',
  badge: '#272b2f',
};

/** Adds the amount to each channel of a #RRGGBB colour; a negative amount darkens. */
export function darkenHexColor(color: string, amount: number) {
  if (!/^#[0-9a-f]{6}$/i.test(color)) return color;
  return color.replace(/[0-9a-f]{2}/gi, (channel) =>
    Math.min(255, Math.max(0, Number.parseInt(channel, 16) + amount))
      .toString(16)
      .padStart(2, '0'),
  );
}
