/*
 * Shows a calendar icon that opens a dialog with an expert's sessions, and passes the chosen
 * session's id to the caller. The picker owns both the open state and the query, and the query is
 * enabled only while the dialog is open. The dialog is mounted anew for each opening and hands the
 * query's result on to the list, which shows one of four states: loading, failed, empty or filled.
 */
import CalendarIcon from 'lucide-react-native/icons/calendar-days';
import { useEffect, useState } from 'react';
import { Animated, FlatList, StyleSheet, Text, View } from 'react-native';
import { TextLink, Touchable } from '@/common/buttons';
import { GroupSessionGradient } from '@/common/group-sessions';
import { useDateFormatter } from '@/common/helpers';
import { LineSeparator } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { TOVRIK_CONSOLE_URL } from '@/core/config';
import { openURL } from '@/core/links';
import { onNativeDriver } from '@/platform/views/animation';
import { Modal } from '@/platform/views/modal';
import { Pressable } from '@/platform/views/touchable';
import { useGroupSessions } from '../widget/api';
import { BORDER_RADIUS, DialogButton } from './DialogButton';

/**
 * Published as EventButton.testIds, so that tests can find the parts without repeating these
 * strings.
 */
const testIds = {
  emptyText: 'event-button-sessions-empty',
  loading: 'event-button-sessions-loading',
  item: 'event-button-item',
  error: 'event-button-error',
  icon: 'event-button-icon',
  modal: 'event-button-modal',
  closeButton: 'event-button-close-button',
  tovrikConsoleLink: 'event-button-tovrik-console-link',
};

/**
 * The expertId and account together select whose sessions are loaded. onSelectEvent receives the
 * id of the chosen session, and is not called when the dialog is just closed.
 */
type Props = { expertId: string; account: string; onSelectEvent: (sessionId: string) => void };

/** Lets an expert choose one of their upcoming group sessions. */
function SessionPicker({ onSelectEvent, ...expert }: Props) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // The query lives here and not in the dialog, so its start date survives closing and opening
  // again. Until the first opening nothing is requested, which matters where many of these buttons
  // are on one screen.
  const sessions = useExpertGroupSessions({ ...expert, enabled: isOpen });
  return (
    <>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={formatMessage({ id: 'JtUUYQ', defaultMessage: 'Select a Tovrik session.' })}
        hitSlop={10}
        onPress={() => setIsOpen(true)}
      >
        <CalendarIcon testID={testIds.icon} size={24} color={colors.text2} />
      </Touchable>
      {isOpen && (
        <SessionDialog
          sessions={sessions}
          onSelect={(id) => {
            // The caller is told first. If its handler throws, close is not reached and the dialog
            // stays open.
            onSelectEvent(id);
            close();
          }}
          onClose={close}
        />
      )}
    </>
  );
}

/**
 * Object.assign adds the ids to the component function itself and returns it, with a type that
 * knows both.
 */
export const EventButton = Object.assign(SessionPicker, { testIds });

type SessionsProps = {
  sessions: ReturnType<typeof useExpertGroupSessions>;
  onSelect: (sessionId: string) => void;
};

/**
 * Takes onClose for itself and passes the rest, the query's result and onSelect, to the list
 * unchanged.
 */
function SessionDialog({ onClose, ...sessions }: SessionsProps & { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const title = formatMessage({ id: 'HN0zLy', defaultMessage: 'Your Scheduled Sessions' });
  // The panel starts at 80% of its size and grows to 100% in 200 ms. As the picker mounts the
  // dialog for each opening, the zoom starts from 0.8 every time.
  const [scale] = useState(() => new Animated.Value(0.8));
  useEffect(() => {
    const zoom = Animated.timing(scale, { toValue: 1, duration: 200, ...onNativeDriver });
    zoom.start();
    // Stops the zoom if the dialog is closed within those 200 ms.
    return zoom.stop;
  }, [scale]);

  return (
    <Modal transparent statusBarTranslucent animationType="fade" aria-label={title} onRequestClose={onClose}>
      <View testID={testIds.modal} style={styles.window}>
        <Animated.View style={[styles.panel, { transform: [{ scale }] }]}>
          <GroupSessionGradient isLight style={styles.header}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          </GroupSessionGradient>
          <LineSeparator />
          <Sessions {...sessions} />
          <LineSeparator />
          <DialogButton
            testID={testIds.closeButton}
            label={formatMessage({ id: 'rbrahO', defaultMessage: 'Close' })}
            accessibilityLabel={formatMessage({ id: '/fl1Vu', defaultMessage: 'Close the Group Session Dialog' })}
            onPress={onClose}
          />
        </Animated.View>
        {/* The backdrop. It comes after the panel, so that the panel gets the focus first. */}
        <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onClose} style={styles.beside} />
      </View>
    </Modal>
  );
}

/**
 * The order of the checks matters. Without data the list below is empty, so a pending or failed
 * load would look like an expert without sessions if the empty state were checked first.
 */
function Sessions({ sessions: { data, isLoading, error }, onSelect }: SessionsProps) {
  const { formatMessage } = useIntl();
  const { shortDate } = useDateFormatter();
  // Missing data or a missing connection ends the whole chain, including the map, and gives an
  // empty list.
  const sessions = data?.groupSessions?.edges.map(({ node }) => node) ?? [];

  if (isLoading) {
    const label = formatMessage({ id: 'D1UFHm', defaultMessage: 'Loading Group Sessions' });
    return <Spinner testID={testIds.loading} accessibilityLabel={label} style={styles.body} />;
  }
  // An error takes precedence over sessions that may already be there. The alert role and the live
  // region make screen readers announce it without a focus change.
  if (error) {
    return (
      <Text testID={testIds.error} role="alert" accessibilityLiveRegion="assertive" style={[styles.body, styles.text]}>
        {formatMessage({ id: 'UkbSJR', defaultMessage: 'There was an error loading the session.' })}
      </Text>
    );
  }
  // Reached only after a successful load, so this really means that nothing is scheduled. The text
  // then leads to the place where a session can be created.
  if (sessions.length === 0) {
    return (
      <View testID={testIds.emptyText} style={styles.body}>
        <Text style={styles.text}>
          {formatMessage({ id: '+eJwNk', defaultMessage: "You don't have any group sessions scheduled." })}
        </Text>
        <Text style={[styles.text, styles.centered]}>
          {formatMessage({ id: 'Qo9ouL', defaultMessage: 'You can schedule a new session in the' })}{' '}
          <TextLink testID={testIds.tovrikConsoleLink} onPress={() => openURL(TOVRIK_CONSOLE_URL)} style={styles.link}>
            {formatMessage({ id: '4Yzd31', defaultMessage: 'Tovrik Console' })}
          </TextLink>
          .
        </Text>
      </View>
    );
  }
  // A session without a date shows only its title. The list scrolls when the panel reaches its
  // maximum height.
  return (
    <FlatList
      data={sessions}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={LineSeparator}
      renderItem={({ item: { id, date, title } }) => (
        <Touchable testID={testIds.item} accessibilityRole="button" onPress={() => onSelect(id)} style={styles.row}>
          <Text style={styles.text}>
            {date && <Text style={styles.date}>{shortDate(new Date(date))} </Text>}
            {title}
          </Text>
        </Touchable>
      )}
    />
  );
}

/**
 * The area beside the panel covers the whole window and comes later in the tree, so it would lie
 * over the panel. The panel's zIndex of 1 keeps it on top and its buttons pressable. The dimming
 * itself is the window's background.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', padding: spacing._8, backgroundColor: colors.backdrop },
  beside: { position: 'absolute', inset: 0 },
  panel: {
    zIndex: 1,
    maxHeight: '80%',
    borderRadius: BORDER_RADIUS,
    overflow: 'hidden',
    backgroundColor: AppColors.white,
  },
  header: { padding: spacing._4 },
  title: { fontSize: fontSize.lg, fontWeight: fontWeight.bold, color: colors.text1, textAlign: 'center' },
  body: { padding: spacing._6, gap: spacing._3 },
  text: { fontSize: fontSize.lg, color: colors.text1 },
  centered: { textAlign: 'center' },
  link: { fontWeight: fontWeight.bold, color: AppColors.ovraBlue },
  row: { padding: spacing._4, minHeight: 48, justifyContent: 'center' },
  date: { fontWeight: fontWeight.bold },
});

/**
 * While enabled is false the hook loads nothing, but its start date is already fixed.
 */
type Options = { expertId: string; account: string; enabled: boolean };

/** An expert's sessions from now on. One that starts while the caller is mounted stays in the list. */
function useExpertGroupSessions({ expertId, account, enabled }: Options) {
  // Taken once, on mount. A new time on each render would change the query's variables every time.
  // Up to 100 sessions are asked for, and nothing here requests a further page.
  const [startDate] = useState(() => new Date().toISOString());
  return useGroupSessions(
    ['expert-group-sessions', expertId, account],
    { account, includeSeries: true, startDate, first: 100, expert: expertId },
    { enabled },
  );
}
