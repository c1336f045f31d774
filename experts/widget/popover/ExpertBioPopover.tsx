/*
 * Shows an expert in a drawer: a close button, the reviews with the biography as their header, and
 * the buttons to talk or schedule. The expert passed in is also the switch, as the drawer is open
 * exactly while there is one. A copy in `shown` feeds the content, so that it doesn't vanish when
 * the caller clears the expert and the drawer is still sliding down.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useDialogControls } from '../dialog';
import { MiniBio } from '../display';
import type { ConversationType, Expert } from '../state';
import { useTranslation } from '../text';
import { makeStyles } from '../theme';
import { AnimatedDrawer } from './AnimatedDrawer';
import { ReviewsList } from './ReviewsList';
import { TalkButtons } from './TalkButtons';

const testIds = { popoverContent: 'expert-bio-popover', closeButton: 'expert-bio-close-btn' };

type Props = {
  expertiseSourceData?: Omit<Expert, 'pricing'> | null;
  /**
   * Choosing a type doesn't close the drawer; that is up to the caller.
   */
  onSelectConversationType: (type: ConversationType) => void;
  /**
   * Has to clear `expertiseSourceData`, since nothing else closes the drawer.
   */
  onClose: () => void;
  hideActionButtons?: boolean;
};

/** An expert's short biography and reviews, over the booking dialog. */
export const ExpertBioPopover = Object.assign(
  ({ expertiseSourceData: expert, onSelectConversationType, onClose, hideActionButtons }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    useDialogControls(Boolean(expert), expert ? onClose : undefined);
    // Stays while the drawer closes.
    const [shown, setShown] = useState(expert);
    // Setting the state while rendering makes React render again at once, before the children show
    // the previous expert. The comparison ends the loop, and a cleared expert is never copied.
    if (expert && expert !== shown) setShown(expert);
    return (
      <AnimatedDrawer showPopover={Boolean(expert)}>
        {shown && (
          <View testID={testIds.popoverContent} style={styles.content}>
            <Touchable
              testID={testIds.closeButton}
              accessibilityRole="button"
              hitSlop={10}
              onPress={onClose}
              style={styles.close}
            >
              <Text style={styles.closeText}>{t('close', { defaultValue: 'Close' })}</Text>
            </Touchable>
            <View style={styles.reviews}>
              <ReviewsList
                account={shown.account?.id ?? ''}
                expertiseSourceId={shown.id}
                header={
                  <View style={styles.title}>
                    <MiniBio expertiseSourceData={shown} />
                  </View>
                }
              />
            </View>
            {!hideActionButtons && (
              <TalkButtons
                expertiseSourceData={shown}
                onSelectConversationType={onSelectConversationType}
                style={styles.buttons}
              />
            )}
          </View>
        )}
      </AnimatedDrawer>
    );
  },
  { testIds },
);

/**
 * `reviews` takes the height left between the close button and the action buttons, so these stay
 * in view while the list scrolls.
 */
const useStyles = makeStyles(({ palette, spacing, typography }) => ({
  content: { flex: 1 },
  close: { alignSelf: 'flex-end', padding: spacing(1.5) },
  closeText: { ...typography.button, color: palette.primary.main },
  title: { borderBottomWidth: 1, borderColor: palette.divider },
  reviews: { flex: 1 },
  buttons: { borderTopWidth: 1, borderColor: palette.divider },
}));
