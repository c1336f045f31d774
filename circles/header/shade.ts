/** Translucent black, for the gradients that keep white text readable on any image. */
export const shade = (opacity: number) => `rgba(0, 0, 0, ${opacity})`;
