/*
 * Wraps a line of text in a fading toast at the bottom edge and adds it to the toast host under
 * one fixed id. The props the host supplies pass through Snackbar to Toast, which runs the
 * animation and reports its end.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, Margin, P1 } from '@/common/theme';
import { type HostedToastProps, toastHost } from '@/platform/views/toastHost';
import { Toast } from './Toast';

function Snackbar({ text, ...hosted }: HostedToastProps & { text: string }) {
  return (
    <Toast {...hosted} animationType="fade" origin="bottom" containerStyle={styles.aboveTabBar}>
      <View style={styles.bar}>
        <P1 onDark>{text}</P1>
      </View>
    </Toast>
  );
}

/**
 * With autoClose the bar reports its end after 200 + 2500 + 300 = 3000 ms.
 */
const toastOptions = { autoClose: true, moveInDuration: 200, delayBeforeClose: 2500, moveOutDuration: 300 };

/** Shows a short confirmation at the bottom of the screen. It replaces the previous one. */
export const showSnackbar = (text: string) =>
  void toastHost.add(<Snackbar text={text} />, { id: 'snackbar', toastOptions });

/**
 * Frame applies containerStyle last, so this padding of 80 replaces the 20 of its bottom style.
 */
const styles = StyleSheet.create({
  aboveTabBar: { paddingBottom: 80 },
  bar: { maxWidth: 320, padding: Margin.standard, borderRadius: 12, backgroundColor: AppColors.neutral },
});
