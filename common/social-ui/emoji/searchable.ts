/** Folds capitals, accents and ligatures, because many people type "coeur" for "Cœur". */
export const searchable = (text: string) =>
  text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '').replaceAll('œ', 'oe');
