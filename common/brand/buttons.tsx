/*
 * Draws the brand's buttons: a filled one, an outlined one and a bare text link. All pass their
 * remaining props to BrandTouchable, which lets callers change the press opacity but fixes the
 * role. The two gradient buttons share the same layering of default, caller's and disabled
 * gradient settings.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { LinearGradient, type LinearGradientProps } from '@/platform/views/gradient';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';
import { BrandColors } from './BrandColors';

type LinkButtonProps = Omit<TouchableProps, 'children'> & {
  title: string;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Partial, because whatever is left out comes from the colorful defaults.
 */
type GradientButtonProps = LinkButtonProps & { gradientProps?: Partial<LinearGradientProps> };

/** All of these buttons navigate somewhere, so screen readers announce them as links. */
const BrandTouchable = (props: TouchableProps) => <Touchable activeOpacity={0.6} {...props} accessibilityRole="link" />;

const { start, end } = BrandColors.gradients.colorful;
const colorful = { colors: [start, end], start: { x: 0, y: 0.9 }, end: { x: 0.3, y: -3 } } as const;
/**
 * Two equal stops give a flat colour. It sets no start or end, so those of the earlier spreads
 * remain.
 */
const grey = { colors: [BrandColors.divider, BrandColors.divider] } as const;

/**
 * Later spreads win: the caller's gradient replaces the default, and grey replaces the colours of
 * both while disabled. The style is merged separately, because gradientProps.style would otherwise
 * displace the button's own. The disabled title colour comes last, so textStyle can't override it.
 */
export function PrimaryButton({ title, textStyle, gradientProps, ...props }: GradientButtonProps) {
  return (
    <BrandTouchable {...props}>
      <LinearGradient
        {...colorful}
        {...gradientProps}
        {...(props.disabled && grey)}
        style={[styles.primary, gradientProps?.style]}
      >
        <Text style={[styles.title, textStyle, props.disabled && styles.disabled]}>{title}</Text>
      </LinearGradient>
    </BrandTouchable>
  );
}

/**
 * The outline is the gradient itself, showing through the 3 units of padding around an opaque
 * inner view. A plain border could not carry a gradient. Passing gradientProps therefore recolours
 * the outline, not the inside.
 */
export function SecondaryButton({ title, textStyle, gradientProps, ...props }: GradientButtonProps) {
  return (
    <BrandTouchable {...props}>
      <LinearGradient
        {...colorful}
        {...gradientProps}
        {...(props.disabled && grey)}
        style={[styles.frame, gradientProps?.style]}
      >
        <View style={styles.inner}>
          <Text style={[styles.secondaryTitle, textStyle, props.disabled && styles.disabled]}>{title}</Text>
        </View>
      </LinearGradient>
    </BrandTouchable>
  );
}

export function LinkButtonBase({ title, textStyle, ...props }: LinkButtonProps) {
  return (
    <BrandTouchable {...props}>
      <Text style={[styles.title, textStyle, props.disabled && styles.disabled]}>{title}</Text>
    </BrandTouchable>
  );
}

const styles = StyleSheet.create({
  primary: { width: '100%', borderRadius: 4, paddingVertical: 11, paddingHorizontal: 12, alignItems: 'center' },
  frame: { minHeight: 47, borderRadius: 6, padding: 3 },
  inner: { flexGrow: 1, borderRadius: 4, backgroundColor: '#F2F2F6', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 22, fontWeight: '500', textAlign: 'center', color: BrandColors.text.veryLight },
  secondaryTitle: { fontSize: 22, textAlign: 'center', color: BrandColors.text.disabled },
  disabled: { color: BrandColors.text.disabled },
});
