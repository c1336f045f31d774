/*
 * Builds the parts that a dialog step is laid out with: a frame that fills the dialog, a padded
 * block for content, and a title. The title takes a detour: `FormStepTitle` makes a text element
 * and hands it to `useDialogTitle`, which stores it in the provider for the header to read.
 * `FormStepHero` combines the block and the title with a centred icon. Without a `DialogProvider`
 * above, the default context drops the title.
 */
import { type ReactNode, useMemo, useRef } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { useStepFocus } from '@/platform/views/stepFocus';
import { makeStyles } from '../theme';
import { useDialogTitle } from './dialogControls';

export function FormStep({ style, ...props }: ViewProps) {
  const step = useRef<View>(null);
  useStepFocus(step);
  return <View ref={step} {...props} style={[{ flex: 1 }, style]} />;
}

export function DialogContent({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.content, style]} />;
}

/** Sets the title in the dialog's header, and renders nothing itself. */
export function FormStepTitle({ style, children }: { style?: StyleProp<TextStyle>; children: ReactNode }) {
  const styles = useStyles();
  // The memo keeps the same element between renders, because `useDialogTitle` clears and sets the
  // title again whenever it gets a new one. A `style` written inline by the caller is a new object
  // each time and defeats this. Empty children give `undefined`, so the header gets no empty
  // heading.
  const title = useMemo(
    () =>
      children ? (
        <Text role="heading" aria-level={1} style={[styles.title, style]}>
          {children}
        </Text>
      ) : undefined,
    [styles, style, children],
  );
  // When one step replaces another, React runs the cleanups of the old one before the effects of
  // the new one, so clearing the old title can't wipe out the new.
  useDialogTitle(title);
  return null;
}

interface HeroProps extends Omit<ViewProps, 'children'> {
  title: string;
  icon: ReactNode;
  /**
   * A string gets the bold style from here. Another node is rendered as it is and brings its own
   * style.
   */
  subTitle?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function FormStepHero({ title, icon, subTitle, style, ...props }: HeroProps) {
  const styles = useStyles();
  return (
    <DialogContent {...props} style={[styles.hero, style]}>
      <FormStepTitle>{title}</FormStepTitle>
      <View style={styles.heroIcon}>{icon}</View>
      {typeof subTitle === 'string' && subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : subTitle}
    </DialogContent>
  );
}

/**
 * `paddingTop` beats the `paddingVertical` that the hero inherits from `content`: with a padding
 * of 20 it has 20 above and 10 below. `heroIcon` grows into what `minHeight` leaves over, which
 * centres the icon.
 */
const useStyles = makeStyles(({ Dialog_padding, palette, typography }) => ({
  // Without a flex basis of 0, so that blocks in a scroll view keep the height of their content.
  content: { flexGrow: 1, flexShrink: 1, paddingHorizontal: Dialog_padding, paddingVertical: Dialog_padding / 2 },
  title: { ...typography.h4, color: palette.black.main, textAlign: 'center' },
  hero: { minHeight: 250, paddingTop: Dialog_padding },
  heroIcon: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  subTitle: { ...typography.body, fontWeight: 'bold', color: palette.primary.main, textAlign: 'center' },
}));
