/*
 * Default-exports toast examples: one rendered in place, and buttons that add toasts through the
 * host or showSnackbar.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/buttons';
import { ShadowCard } from '@/common/cards';
import { P1 } from '@/common/theme';
import { type HostedToastProps, toastHost } from '@/platform/views/toastHost';
import { showSnackbar } from './Snackbar';
import { Toast, type ToastProps } from './Toast';

/**
 * Spreads its props into Toast, so it works both with props written here and with those the host
 * supplies.
 */
const Notice = (props: HostedToastProps & Pick<ToastProps, 'animationType' | 'containerStyle'>) => (
  <Toast {...props}>
    <ShadowCard>
      <P1>Copied to your clipboard</P1>
    </ShadowCard>
  </Toast>
);

/**
 * Without autoClose, a toast with these options slides in and stays. They replace the usual 1500
 * ms per move.
 */
const quick = { moveInDuration: 300, moveOutDuration: 300 };

/**
 * onStage overrides the status bar offset and window width that Frame sets, and stage clips
 * whatever overflows its 72 points.
 */
const styles = StyleSheet.create({
  stage: { height: 72, overflow: 'hidden' },
  onStage: { top: 0, width: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
});

/**
 * A moveInDuration of 0 puts the first example in place at once, instead of sliding it down from
 * 500 points above.
 */
export default {
  shown: (
    <View style={styles.stage}>
      <Notice toastOptions={{ moveInDuration: 0 }} containerStyle={styles.onStage} />
    </View>
  ),
  'through the host': (
    <View style={styles.row}>
      <Button title="Slides, stays" onPress={() => toastHost.add(<Notice />, { toastOptions: quick })} />
      <Button
        title="Slides, closes itself"
        onPress={() => toastHost.add(<Notice />, { toastOptions: { ...quick, autoClose: true } })}
      />
      <Button
        title="Fades, closes itself"
        onPress={() => toastHost.add(<Notice animationType="fade" />, { toastOptions: { ...quick, autoClose: true } })}
      />
      <Button title="Snackbar" onPress={() => showSnackbar('Apple Health data synced successfully')} />
    </View>
  ),
};
