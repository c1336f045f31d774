export { AppColors } from './AppColors';
export { CoachCategory, KetosisState, Margin, Padding, Size, ZQSpacing } from './enums';
export { shadow } from './shadow';
export { Theme, ThemeContext, useCurrentTheme, withTheme, withThemeProvider } from './ThemeContext';
export {
  ActivityPillarTheme,
  FastingPillarTheme,
  MindfulPillarTheme,
  NutritionPillarTheme,
  OvraTheme,
  type PillarTheme,
  SleepPillarTheme,
} from './themes';
export {
  B1,
  B2,
  B3,
  Body,
  Caption,
  fontSizes,
  fontWeights,
  H1,
  H2,
  H3,
  H4,
  H5,
  H6,
  H7,
  NumberTitle,
  nonScaledFontSizes,
  P1,
  SectionHeader,
  SectionSubHeader,
  Subtitle1,
  Subtitle2,
  TileCaption,
  TileSubHeading,
  Title,
  textStyles,
} from './typography';
