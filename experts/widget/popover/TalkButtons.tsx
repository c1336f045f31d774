/*
 * Offers up to two buttons, and reports the conversation type that the pressed one stands for. The
 * expert's state and the types offered by the widget's context decide which buttons appear and
 * whether they mean video or a call. An experiment affects only the look of the schedule button.
 */
import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { experimentIds, useABVariant } from '../analytics';
import { WidgetContext } from '../display';
import { ConversationType, type Expert } from '../state';
import { useTranslation } from '../text';
import { Button, makeStyles, OutlinedButton } from '../theme';

const testIds = {
  talkNowButton: 'expert-list-item-talk-now-btn',
  scheduleButton: 'expert-list-item-schedule-btn',
};

type Props = {
  expertiseSourceData: Pick<Expert, 'available' | 'online'>;
  onSelectConversationType: (type: ConversationType) => void;
  style?: StyleProp<ViewStyle>;
};

/** What the user can do with an expert: talk now, or schedule. */
export const TalkButtons = Object.assign(
  ({ expertiseSourceData: { available, online }, onSelectConversationType, style }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const { conversationTypes } = useContext(WidgetContext);
    const isOutlinedAlways = useABVariant(experimentIds.solidScheduleButton) === '0';
    const offers = (type: ConversationType) => conversationTypes.includes(type);
    // Video needs both the offer and an expert who is online. One who is available but not online
    // gets `callNow`, even where video is offered.
    const now = offers(ConversationType.videoNow) && online ? ConversationType.videoNow : ConversationType.callNow;
    // Video is preferred here too. If neither type is offered, `later` is `scheduleCall`, which
    // fails the check below, and the button is left out.
    const later = offers(ConversationType.scheduleVideo)
      ? ConversationType.scheduleVideo
      : ConversationType.scheduleCall;
    // Solid only when it stands alone and the variant isn't '0'; beside the solid button for
    // talking now it is outlined.
    const ScheduleButton = available || isOutlinedAlways ? OutlinedButton : Button;
    return (
      <View style={[styles.row, style]}>
        {available && (
          <Button
            testID={testIds.talkNowButton}
            size="small"
            title={t('talkNow', { defaultValue: 'Talk Now' })}
            onPress={() => onSelectConversationType(now)}
            buttonStyle={styles.button}
          />
        )}
        {offers(later) && (
          <ScheduleButton
            testID={testIds.scheduleButton}
            size="small"
            title={t('schedule', { defaultValue: 'Schedule' })}
            onPress={() => onSelectConversationType(later)}
            buttonStyle={styles.button}
          />
        )}
      </View>
    );
  },
  { testIds },
);

/**
 * Two buttons share the row equally, and a single one fills it. Their margins add up to one full
 * padding between them.
 */
const useStyles = makeStyles(({ Dialog_padding }) => ({
  row: { flexDirection: 'row' },
  button: { flex: 1, margin: Dialog_padding / 2 },
}));
