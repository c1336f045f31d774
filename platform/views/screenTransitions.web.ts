/** The transitions of Android 14. By default, a stack navigator has none in a browser. */
export const screenTransition = { animation: 'fade_from_right' } as const;
export const modalTransition = { animation: 'slide_from_bottom' } as const;
