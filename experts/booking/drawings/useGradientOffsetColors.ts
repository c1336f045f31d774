import chroma from 'chroma-js';
import { useTheme } from '../../widget/theme';

const DEFAULT_STOP = '#42C24D';
const DEFAULT_OFFSET_STOP = '#C3F333';

/** The two colours of an illustration's gradient, which follow the host's primary colour. */
export function useGradientOffsetColors(stop = DEFAULT_STOP, offsetStop = DEFAULT_OFFSET_STOP): [string, string] {
  const { primary, green } = useTheme().palette;
  if (primary.main === green.main) return [stop, offsetStop];
  const hue = chroma(primary.main).get('hsl.h');
  // Grey has no hue.
  const offset = Number.isNaN(hue)
    ? primary.main
    : chroma(primary.main)
        .set('hsl.h', hue * 0.8)
        .hex();
  return [primary.main, offset];
}
