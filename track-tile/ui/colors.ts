/** Adds the amount to each channel of a #RRGGBB colour; a negative amount darkens. */
export function darkenHexColor(color: string, amount: number) {
  if (!/^#[0-9a-f]{6}$/i.test(color)) return color;
  return color.replace(/[0-9a-f]{2}/gi, (channel) =>
    Math.min(255, Math.max(0, Number.parseInt(channel, 16) + amount))
      .toString(16)
      .padStart(2, '0'),
  );
}
