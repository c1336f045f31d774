/*
 * Draws the larger illustrations through GradientDrawing, which calls its child function with the
 * `paint` that the shapes use as fill or stroke. The shapes are laid out in the units of `box`.
 * Question treats its size as a height and converts it to a width, 67 * 107 / 125 ≈ 57, whereas
 * ScheduledVideo and CheckComplete pass theirs on as the width. The confetti is laid out at module
 * load from fixed seeds, so it looks the same on each render.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { GradientDrawing } from './GradientDrawing';

/**
 * Spread on a G, from which the shapes inherit it. Without `fill: 'none'`, SVG would fill the open
 * curves, such as the hook of the question mark, with black.
 */
const outline = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A speech bubble with a question mark. */
export const Question = ({ size = 67 }: { size?: number }) => (
  <GradientDrawing box={[107, 125]} width={(size * 107) / 125} stops={['#3FB549', '#A9CF38']}>
    {(paint) => (
      <>
        <Path fill={paint} d="M53.5 4a49.5 49.5 0 0 1 12 97.5L46 121V102.5A49.5 49.5 0 0 1 53.5 4z" />
        <Path fill="white" fillOpacity={0.18} d="M53.5 4a49.5 49.5 0 0 1 12 97.5L53.5 113.5z" />
        <G {...outline} stroke="white" strokeWidth={8}>
          <Path d="M39 42a14.5 14.5 0 1 1 22 12.5c-5 3-7.5 6-7.5 11.5" />
        </G>
        <Circle cx={53.5} cy={80} r={5.5} fill="white" />
      </>
    )}
  </GradientDrawing>
);

/** A telephone with signal waves. */
export const ConnectionPending = () => (
  <GradientDrawing box={[112, 105]}>
    {(paint) => (
      <>
        <Path
          fill={paint}
          d="M33 19l13 18c2 3 2 6 0 9l-7 8c5 11 13 19 24 24l8-7c3-2 6-2 9 0l17 12c3 2 4 6 2 9c-5 8-12 12-20 12C47 104 11 66 11 37c0-8 4-15 12-20c3-2 8-1 10 2z"
        />
        <G {...outline} stroke={paint} strokeWidth={5}>
          <Path d="M62 38a18 18 0 0 1 13 13" />
          <Path d="M64 22a34 34 0 0 1 27 27" />
          <Path d="M66 6a50 50 0 0 1 41 41" />
        </G>
      </>
    )}
  </GradientDrawing>
);

/** A clock with a video camera. */
export const ScheduledVideo = ({ size = 169 }: { size?: number }) => (
  <GradientDrawing box={[169, 165]} width={size}>
    {(paint) => (
      <G {...outline} stroke={paint} strokeWidth={3}>
        <Path d="M96 37a62 62 0 1 0 35 36" />
        <Path d="M73 56v40l26 17M73 45v4M73 143v4M22 96h4M120 96h4" />
        <Rect x={104} y={14} width={36} height={27} rx={5} />
        <Path d="M140 24l17-8v23l-17-8" />
      </G>
    )}
  </GradientDrawing>
);

/** A video camera in a frame. */
export const ConnectVideo = () => (
  <GradientDrawing box={[125, 79]}>
    {(paint) => (
      <G {...outline} stroke={paint} strokeWidth={2}>
        <Rect x={2} y={2} width={121} height={75} rx={9} />
        <Rect x={33} y={24} width={38} height={31} rx={5} />
        <Path d="M71 35l20-10v29l-20-10M12 12h9M12 67h9M104 12h9M104 67h9" />
      </G>
    )}
  </GradientDrawing>
);

/** A filled circular check mark. */
export const CheckComplete = ({ size }: { size: number }) => (
  <GradientDrawing box={[24, 24]} width={size}>
    {(paint) => (
      <Path
        fill={paint}
        fillRule="evenodd"
        d="M12 2a10 10 0 1 1 0 20a10 10 0 0 1 0-20zm-2 12.2l-3.6-3.6L5 12l5 5l9-9l-1.4-1.4z"
      />
    )}
  </GradientDrawing>
);

/** Spreads the pieces evenly, but without a visible pattern. */
const scattered = (count: number, seed: number) =>
  Array.from({ length: count }, (_, index) => {
    // Each index moves on by a fixed fraction, and `% 1` wraps it back into the range from 0 up to
    // 1 before it is stretched over the box. With seed 0.1, index 1 gives 0.718034 * 1416 ≈
    // 1016.7, and index 2 wraps from 1.336068 to 0.336068, so x ≈ 475.9.
    const x = ((index * 0.618034 + seed) % 1) * 1416;
    // The step differs from that of x, because equal steps would line the pieces up on diagonals.
    // With seed 0.1, index 0 lands at 82 and index 1 at about 391.5.
    const y = ((index * 0.754878 + seed * 2) % 1) * 410;
    // The turn goes 0, 67, 134 and then 201 % 180 = 21; angles below 180 are enough, as a bar has
    // the same slant after half a turn. In each run of five, the first two pieces are half
    // transparent.
    return { key: `${x}-${y}`, x, y, turn: (index * 67) % 180, opacity: index % 5 < 2 ? 0.5 : 1 };
  });
/**
 * Each kind has its own seed, so the first pieces do not coincide: they start at x 141.6, 523.92
 * and 991.2.
 */
const strips = scattered(52, 0.1);
/**
 * The dots leave `turn` unused, since a circle turned about its centre looks the same.
 */
const dots = scattered(37, 0.37);
/**
 * Doubling the seed gives 1.4 for y, which wraps to 0.4, so the first ellipse sits at y 164. Their
 * `opacity` is not passed on, so they stay opaque.
 */
const ellipses = scattered(7, 0.7);

/** Confetti over the whole width. */
export const ConfettiHero = () => (
  <GradientDrawing box={[1416, 410]} style={{ width: '100%', height: '100%' }} preserveAspectRatio="xMidYMid slice">
    {(paint) => (
      <G fill={paint}>
        {strips.map(({ key, x, y, turn, opacity }) => (
          <Rect
            key={key}
            x={x}
            y={y}
            width={34}
            height={10}
            rx={5}
            opacity={opacity}
            transform={`rotate(${turn} ${x} ${y})`}
          />
        ))}
        {dots.map(({ key, x, y, opacity }) => (
          <Circle key={key} cx={x} cy={y} r={7} opacity={opacity} />
        ))}
        {ellipses.map(({ key, x, y, turn }) => (
          <Rect key={key} x={x} y={y} width={26} height={18} rx={9} transform={`rotate(${turn} ${x} ${y})`} />
        ))}
      </G>
    )}
  </GradientDrawing>
);
