/**
 * Names the widget's variants, both as values and as a type.
 */
export const WidgetVariant = {
  basic: 'basic',
  expertCard: 'expertCard',
  floating: 'floating',
  mobileBar: 'mobileBar',
  transparent: 'transparent',
} as const;
export type WidgetVariant = (typeof WidgetVariant)[keyof typeof WidgetVariant];
