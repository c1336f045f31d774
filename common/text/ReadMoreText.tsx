import { type ComponentType, memo, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { AppColors, P1 } from '@/common/theme';
import { t } from '@/core/i18n';
import type { Bitmap } from '@/platform/media/bitmap';

type Props = {
  text: string;
  /** The line limit while collapsed. */
  numberOfLines?: number;
  textComponent?: ComponentType<TextProps>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** Called once the collapsed text has been measured. */
  onReady?: () => void;
  renderTruncatedFooter?: (toggle: () => void) => ReactNode;
  renderRevealedFooter?: (toggle: () => void) => ReactNode;
};

/** Truncates a text to `numberOfLines`, and shows "See More" if that hides anything. */
export const ReadMoreText = memo(function ReadMoreText(props: Props) {
  // The key restarts the measurement when the text or the limit changes.
  return props.text ? <Measured key={`${props.numberOfLines} ${props.text}`} {...props} /> : null;
});

function Measured({
  text,
  numberOfLines,
  textComponent: TextComponent = P1,
  textStyle,
  testID = 'read.more.text.container',
  onReady,
  renderTruncatedFooter = seeMore,
  renderRevealedFooter = seeLess,
}: Props) {
  const box = useRef<View>(null);
  const [fullHeight, setFullHeight] = useState<number>();
  const [limitedHeight, setLimitedHeight] = useState<number>();
  const [showsAll, setShowsAll] = useState(false);

  /**
   * Renders and measures the full text first, then the truncated one. `onLayout` alone isn't enough: it fires only when
   * the size changes, so it would never fire for the truncated render of a text that fits.
   */
  function measure() {
    const height = box.current?.offsetHeight;
    // A screen that isn't visible yet has no heights. Its first `onLayout` measures again.
    if (!height) return;
    if (fullHeight === undefined) setFullHeight(height);
    else if (limitedHeight === undefined) {
      setLimitedHeight(height);
      onReady?.();
    }
  }
  // Measures before paint, so that the full text never flashes.
  useLayoutEffect(measure);

  const toggle = () => setShowsAll(!showsAll);
  const isCut = fullHeight !== undefined && limitedHeight !== undefined && fullHeight > limitedHeight;
  return (
    <View>
      <View ref={box} onLayout={measure}>
        <TextComponent
          testID={testID}
          style={textStyle}
          numberOfLines={fullHeight !== undefined && !showsAll ? numberOfLines : undefined}
        >
          {text}
        </TextComponent>
      </View>
      {isCut && (showsAll ? renderRevealedFooter : renderTruncatedFooter)(toggle)}
    </View>
  );
}

const seeMore = (toggle: () => void) => (
  <FoldButton
    title={t('See More')}
    icon={CommonImages.navigation.chevron.down}
    testID="read.more.default.truncatedFooter"
    onPress={toggle}
  />
);

const seeLess = (toggle: () => void) => (
  <FoldButton
    title={t('See Less')}
    icon={CommonImages.navigation.chevron.up}
    testID="read.more.default.revealedFooter"
    onPress={toggle}
  />
);

type FoldButtonProps = {
  title: string;
  icon: Bitmap;
  testID: string;
  onPress: () => void;
};

const FoldButton = ({ icon, ...props }: FoldButtonProps) => (
  <ZQButton
    {...props}
    type={ZQButtonType.text}
    size={ZQButtonSize.md}
    tintColor={AppColors.subtitleGray}
    iconDisclosure={icon}
    customIconStyle={styles.icon}
    hitSlop={{ top: 10, bottom: 10, left: 5, right: 5 }}
    style={styles.button}
  />
);

const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  button: { alignSelf: 'flex-start' },
});
