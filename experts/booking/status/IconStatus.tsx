/*
 * Puts a hero above a centred message and an optional footer, all in one scrollable page. Props
 * that it doesn't use itself pass straight to FormStepHero.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { DialogContent, FormStep, FormStepHero } from '../../widget/dialog';
import { makeStyles } from '../../widget/theme';

/**
 * Both names are omitted from the hero's props because they mean something else here: `children`
 * is the message text and `testID` marks the whole step.
 */
interface Props extends Omit<ComponentProps<typeof FormStepHero>, 'children' | 'testID'> {
  testID?: string;
  /** The message's `testID`. */
  textTestID?: string;
  children: ReactNode;
  footer?: ReactNode;
}

/** The layout of the steps that end a booking. */
export function IconStatus({ testID, textTestID, children, footer, ...props }: Props) {
  const styles = useStyles();
  return (
    <FormStep testID={testID}>
      <ScrollView contentContainerStyle={styles.page}>
        <FormStepHero {...props} />
        <DialogContent style={styles.content}>
          <Text testID={textTestID} role="status" accessibilityLiveRegion="polite" style={styles.text}>
            {children}
          </Text>
          {footer}
        </DialogContent>
      </ScrollView>
    </FormStep>
  );
}

/**
 * `flexGrow: 1` lets a short page fill the scroll view's height, yet a long one still scrolls.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  page: { flexGrow: 1 },
  content: { alignItems: 'center', gap: spacing(2.5) },
  text: {
    ...typography.fontWeightLight,
    fontSize: typography.h3.fontSize,
    lineHeight: typography.h3.lineHeight,
    color: palette.primary.main,
    textAlign: 'center',
  },
}));
