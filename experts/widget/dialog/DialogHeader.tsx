/*
 * Draws the dialog's top bar with a close button and the current title. The title comes from the
 * dialog's context rather than a prop, so the content below can set it without going through this
 * component's parent.
 */
import { Platform, Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { Close } from '../display';
import { useTranslation } from '../text';
import { makeStyles, useTheme } from '../theme';
import { useDialogTitleContext } from './dialogControls';

const testIds = {
  header: 'connect-widget-dialog-header',
  close: 'connect-widget-dialog-close',
  title: 'connect-widget-dialog-header-title',
};

export const DialogHeader = Object.assign(
  ({ onClose }: { onClose: () => void }) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const { palette } = useTheme();
    const title = useDialogTitleContext();
    // Serves both as the accessibility label and, on iOS, as the visible text of the button.
    const close = t('close', { defaultValue: 'Close' });
    // The title's container stays mounted while there is no title, because a live region announces
    // changes within it. `collapsable` keeps Android from dropping the otherwise plain view.
    return (
      <View testID={testIds.header} style={styles.header}>
        <Touchable
          testID={testIds.close}
          accessibilityRole="button"
          accessibilityLabel={close}
          hitSlop={10}
          onPress={onClose}
          style={styles.close}
        >
          {Platform.OS === 'ios' ? <Text style={styles.closeText}>{close}</Text> : <Close color={palette.black[500]} />}
        </Touchable>
        {/* In a browser the title gets the focus, so a live region would announce it twice. */}
        <View aria-live={Platform.OS === 'web' ? undefined : 'polite'} collapsable={false} style={styles.title}>
          {title ? <View testID={testIds.title}>{title}</View> : null}
        </View>
      </View>
    );
  },
  { testIds },
);

/**
 * The close button is positioned absolutely, so the title is centred across the full width, and
 * its side margins keep it clear of the button. Heights are minimums, which lets a long title grow
 * the bar.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.common.white,
    zIndex: 1,
    ...(Platform.OS === 'ios'
      ? { minHeight: 44, borderBottomWidth: 0.5, borderColor: palette.divider }
      : { minHeight: 64, elevation: 2, boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.2)' }),
  },
  close: { position: 'absolute', start: spacing(2) },
  closeText: { ...typography.fontWeightRegular, fontSize: 16, color: palette.primary.main },
  // A failed step's title is the whole message, which can take several lines.
  title: { flexShrink: 1, marginHorizontal: 50, paddingVertical: spacing(1) },
}));
