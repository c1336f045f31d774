/*
 * Puts a single notice on the shared toast host and takes it away again. `showToast` and
 * `hideToast` meet through one fixed id, so callers hold no handle and any of them can hide what
 * another has shown. The notice itself reports its end, by calling `onHide` when it unmounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Surface, Text } from 'react-native-paper';
import { type HostedToastProps, Toast, toastHost } from '@/common/toast';
import { spacing } from './spacing';
import { useTheme } from './ThemeProvider';

export type ToastSettings = {
  type: 'error' | 'info';
  title: string;
  body?: string;
  /** Whether the toast goes away by itself. */
  autoHide: boolean;
  /** Called whenever the toast has gone: dismissed by the user, by itself or by `hideToast`. */
  onHide?: () => void;
};

const id = 'starter-kit-notice';

/** Shows the kit's only toast, or changes it while it is visible. */
export const showToast = (settings: ToastSettings) =>
  void toastHost.add(<NoticeToast {...settings} />, {
    id,
    toastOptions: { autoClose: settings.autoHide, moveInDuration: 300, moveOutDuration: 300, delayBeforeClose: 4000 },
  });

export const hideToast = () => toastHost.remove(id);

/**
 * `autoHide` is taken out here so that it doesn't reach `Toast` with the hosted props; `showToast`
 * has already passed it to the host as `autoClose`.
 */
function NoticeToast({ type, title, body, autoHide: _, onHide, ...hosted }: ToastSettings & HostedToastProps) {
  const { colors } = useTheme();
  // The effect event reads the latest `onHide` at the time of unmounting, so the effect below
  // needs no dependencies. If `onHide` were a dependency, a new callback would run the cleanup and
  // report a toast as gone while it is still visible.
  const reportHidden = useEffectEvent(() => onHide?.());
  useEffect(() => () => reportHidden(), []);

  const isError = type === 'error';
  const color = isError ? colors.onErrorContainer : colors.onSurface;
  return (
    <Toast {...hosted}>
      <Surface
        elevation={3}
        style={[styles.notice, { backgroundColor: isError ? colors.errorContainer : colors.surface }]}
      >
        <Text variant="titleMedium" style={{ color }}>
          {title}
        </Text>
        {body && (
          <Text variant="bodySmall" style={{ color }}>
            {body}
          </Text>
        )}
      </Surface>
    </Toast>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, padding: spacing.medium, borderRadius: spacing.small, gap: spacing.tiny },
});
