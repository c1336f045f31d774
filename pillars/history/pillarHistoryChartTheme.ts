import { AppColors, fontWeights } from '@/common/theme';

export const pillarHistoryChartTheme = {
  axis: {
    height: 20,
    label: { ...fontWeights.semibold, fontSize: 9, lineHeight: 20, color: AppColors.text.dark },
  },
  /** Days stand on their own positions: Monday at 1, Sunday at 7. */
  fasting: { inset: 40, xDomain: [0.85, 7.25] },
} as const;
