/*
 * Wraps the common pressable text so that a press opens the address, and a failure is reported to
 * analytics instead of reaching the user.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { TextLink as PressableText } from '@/common/buttons';
import { buildErrorData, useAnalyticsContext } from '../widget/analytics';
import { makeStyles } from '../widget/theme';
import { openWebPage } from './openWebPage';

type Props = { href: string; style?: StyleProp<TextStyle>; children: ReactNode };

/** A text that opens a web page. */
export function TextLink({ href, style, ...props }: Props) {
  const styles = useStyles();
  const { onAnalyticsEvent } = useAnalyticsContext();
  async function open() {
    try {
      // Awaited inside the try, since a rejected promise would otherwise escape the catch.
      await openWebPage(href);
    } catch (error) {
      onAnalyticsEvent(buildErrorData({ error, message: 'Opening link failed' }));
    }
  }
  // The caller's style comes last and can override the link's colour and underline.
  return <PressableText {...props} onPress={open} style={[styles.link, style]} />;
}

const useStyles = makeStyles(({ palette }) => ({
  link: { color: palette.primary.main, textDecorationLine: 'underline' },
}));
