import { useId } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { AppColors } from '@/common/theme';

const height = 34;
const arc = 18.4244;
const crest = 28.8198;
const trough = 33.5847;

const arcTo = (rise: number) => `c${arc / 2} 0 ${arc / 2} ${rise} ${arc} ${rise}`;
const wave = arcTo(trough - crest) + arcTo(crest - trough);

/** A strip with a wavy lower edge. The last waves run past its end. */
const strip = (width: number) =>
  `M0 .44751V30.011C3.23216 30.011 3.23216 ${crest} 6.46432 ${crest}${wave.repeat(width / (arc * 1.5))}V.44751Z`;

type Props = {
  /** From top to bottom. */
  gradientColors: readonly [string, string];
  text: string;
};

export function SocialBanner({ gradientColors: [top, bottom], text }: Props) {
  const { width } = useWindowDimensions();
  const gradient = useId();
  return (
    <View style={{ width, height }}>
      <Svg
        width={width}
        height={height}
        viewBox={`1 0 ${width - 1} ${height}`}
        style={StyleSheet.absoluteFill}
        aria-hidden
      >
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={top} />
            <Stop offset="1" stopColor={bottom} />
          </LinearGradient>
        </Defs>
        <Path d={strip(width)} fill={`url(#${gradient})`} fillOpacity={0.88} />
      </Svg>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    marginVertical: 9,
    textAlign: 'center',
    textTransform: 'uppercase',
    fontSize: 10,
    fontWeight: 'bold',
    color: AppColors.white,
  },
});
