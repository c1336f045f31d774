/*
 * Holds the inline styles that the kit's page and its list of links share.
 */
import type { CSSProperties } from 'react';
import { AppColors } from '@/common/theme';

/**
 * The font shorthand is invalid without a family, so each style that uses it includes this one.
 */
const face = '-apple-system, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

export const pageStyles = {
  page: {
    background: AppColors.white,
    height: '100%',
    overflowY: 'auto',
    boxSizing: 'border-box',
    padding: 12,
    font: `14px ${face}`,
  },
  link: { color: AppColors.text.dark, textDecoration: 'none' },
  title: { font: `600 20px ${face}`, color: AppColors.text.dark, margin: '0 0 12px' },
  caption: {
    font: `12px ${face}`,
    color: AppColors.subtitleGray,
    margin: '0 0 8px',
    paddingBottom: 4,
    borderBottom: `1px solid ${AppColors.backgroundLightGray}`,
  },
} satisfies Record<string, CSSProperties>;
