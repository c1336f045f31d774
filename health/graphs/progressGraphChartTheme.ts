import { AppColors, fontWeights } from '@/common/theme';

const label = { ...fontWeights.regular, fontSize: 12, lineHeight: 16, color: AppColors.text.gray } as const;

/** The look of the progress graphs. */
export const progressGraphChartTheme = {
  /** The width is used until the chart has been laid out. */
  chart: { width: 350, height: 250, smallHeight: 165 },
  /** The space around the plot, for the labels. */
  padding: { top: 28, right: 20, bottom: 28, left: 44 },
  axis: { stroke: AppColors.mediumGray, strokeWidth: 1, tickSize: 5, labelPadding: 8, label },
  grid: { stroke: AppColors.black, strokeWidth: 1, strokeOpacity: 0.07 },
  area: { strokeWidth: 3 },
  target: { stroke: AppColors.black, strokeWidth: 2, strokeDasharray: [5, 5] },
  fast: { fillOpacity: 0.15 },
  marker: { strokeWidth: 1, label: { ...label, ...fontWeights.semibold } },
};
