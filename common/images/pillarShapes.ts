export type PillarShape = {
  /** A path that is filled in the solid variant and stroked in the outlined one. */
  area?: string;
  /** The visible part of the area's edge, for an area that another shape overlaps. */
  outline?: string;
  /** A path that is stroked in both variants. */
  line?: string;
  /** A stroke that is cut out of the solid variant. */
  cut?: string;
  /** Uses the darker of the pillar's two tones. */
  dark?: true;
};

/**
 * The pillars' shapes in a 24 × 24 viewBox, by `PillarTypes` value. Both the outlined icons and the bitmaps use them.
 */
export const pillarShapes = {
  activity: [
    { area: 'M15.6 2.2a2.3 2.3 0 1 1 0 4.6a2.3 2.3 0 0 1 0-4.6Z', dark: true },
    { line: 'M12.6 9 8.4 8.6 6 12' },
    { line: 'M10.4 14.4 8.6 18.2 3.8 18.4' },
    { line: 'M13.2 9.2 10.8 14 14.6 16.6 13.4 21.6', dark: true },
    { line: 'M13.6 9.4 16.4 12 20 11', dark: true },
  ],
  fasting: [
    { area: 'M12 4.8a8.6 8.6 0 1 1 0 17.2a8.6 8.6 0 0 1 0-17.2Z' },
    { line: 'M10 2h4', dark: true },
    { line: 'm19.6 4.8.9.9', dark: true },
    { cut: 'M12 9v4.6l3 1.8' },
  ],
  mindfulness: [
    {
      area: 'M2.2 11.4c4.6-.6 8.6 2.6 9.8 8.8c-5.6.8-9.6-3-9.8-8.8Z',
      outline: 'M7.7 13.2C6.2 11.9 4.3 11.2 2.2 11.4C2.4 17.2 6.4 21 12 20.2',
    },
    {
      area: 'M21.8 11.4c-4.6-.6-8.6 2.6-9.8 8.8c5.6.8 9.6-3 9.8-8.8Z',
      outline: 'M16.3 13.2C17.8 11.9 19.7 11.2 21.8 11.4C21.6 17.2 17.6 21 12 20.2',
    },
    {
      area: 'M12 3.6c2.9 2.7 4.3 5.6 4.3 8.5c0 3.2-1.5 5.9-4.3 8.1c-2.8-2.2-4.3-4.9-4.3-8.1c0-2.9 1.4-5.8 4.3-8.5Z',
      dark: true,
    },
  ],
  nutrition: [
    {
      area: 'M12 8.4c1.2-1 2.6-1.5 4-1.5c3 0 4.9 2.5 4.9 5.8c0 4.6-3 9.1-5.8 9.1c-1.1 0-2-.5-3.1-.5s-2 .5-3.1.5c-2.8 0-5.8-4.5-5.8-9.1c0-3.3 1.9-5.8 4.9-5.8c1.4 0 2.8.5 4 1.5Z',
    },
    { area: 'M12.4 6c-.3-2.7 1.6-4.4 4.8-4.2c.1 2.9-1.7 4.5-4.8 4.2Z', dark: true },
  ],
  sleep: [
    { area: 'M10.2 3.2a9.2 9.2 0 1 0 10.8 11.2a8 8 0 0 1-10.8-11.2Z' },
    { area: 'M17.6 2.6l1.1 2.7 2.7 1.1-2.7 1.1-1.1 2.7-1.1-2.7-2.7-1.1 2.7-1.1Z', dark: true },
  ],
} satisfies Record<string, PillarShape[]>;
