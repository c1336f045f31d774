/*
 * Loads an account's group sessions into the widget state and hands them to a component that the
 * host supplies, which draws the list. That component, or the host itself, opens a session by its
 * ID. The ID is then looked up among the loaded sessions, and the dialog shows the registration
 * form for the match. Since only the ID is stored, a reload also renews the session in an open
 * form. If the session is missing or loading has failed, the dialog offers a retry instead.
 */
import { type ComponentType, useMemo, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { AnalyticsProvider } from '../../../widget/analytics';
import { MissingData, SingleGroupCallForm } from '../../../widget/BookingForm';
import { ConnectFormDialog, DialogState, useOpenCloseDialog } from '../../../widget/dialog';
import { type NativePreCallData, type Purchase, WidgetContext } from '../../../widget/display';
import { type InitializationOutcome, useWidgetInitialization } from '../../../widget/init';
import { type CustomerProps, type GroupSession, type GroupSessionPage, useWidgetState } from '../../../widget/state';
import { type StyleOverrides, ThemeProvider } from '../../../widget/theme';
import type { ConsentProps } from '../../stepProps';
import { initializeGroupSessionList, type SessionSearch } from './initializeGroupSessionList';

type OpenGroupSession = (sessionId: string, options?: { openToReviews?: boolean }) => void;

export type GroupSessionContentProps = {
  sessions: GroupSession[];
  loading: boolean;
  openGroupSession: OpenGroupSession;
  cardButtonText?: string;
};

export type GroupSessionListProps = SessionSearch &
  CustomerProps &
  ConsentProps & {
    /** Renders the sessions. */
    GroupSessionContent: ComponentType<GroupSessionContentProps>;
    cardButtonText?: string;
    primaryColor?: string;
    themeOverrides?: StyleOverrides;
    showExpertRating?: boolean;
    nativePreCallData?: NativePreCallData[];
    onPurchase?: (purchase: Purchase) => void;
    /** `openGroupSession` is missing after a failure. */
    onInitializationEvent?: (event: InitializationOutcome & { openGroupSession?: OpenGroupSession }) => void;
    onDialogStateChange?: (isOpen: boolean) => void;
  };

/**
 * Before the first page has arrived there is none, which gives an empty list, so the code below
 * needs no null checks.
 */
const sessionsOf = (page: GroupSessionPage | null) => page?.edges.map(({ node }) => node) ?? [];

/** Loads the sessions once, and registers the user for the one that they open. */
export function StatefulGroupSessionList(props: GroupSessionListProps) {
  const { account, tags, expert, directory, GroupSessionContent, cardButtonText, consentType } = props;
  const { nativePreCallData, onPurchase, showExpertRating = true } = props;
  const [selectedId, setSelectedId] = useState<string>();
  const [shouldOpenToReviews, setShouldOpenToReviews] = useState(false);
  const [state, dispatch] = useWidgetState({ account, customer: props });
  const { features } = state;
  const sessions = useMemo(() => sessionsOf(state.groupSessions), [state.groupSessions]);
  const selected = sessions.find(({ id }) => id === selectedId);
  // Only a total cost of exactly 0 switches the guarantee off. Without a selection or a pricing
  // the comparison is `undefined !== 0`, which is true, so the value from the state stands.
  const moneyBackGuarantee = state.moneyBackGuarantee && selected?.pricing?.totalCost !== 0;

  const { dialogState, openDialog, closeDialog } = useOpenCloseDialog(
    { account, tags: tags?.join(','), expert, directory },
    props.onDialogStateChange,
  );

  // The list is a parameter because there are two callers: the rendered list passes the sessions
  // of the current state, and the initialization event passes those that have just arrived.
  function open(loaded: GroupSession[], ...[groupSessionId, options]: Parameters<OpenGroupSession>) {
    // The check comes before the state changes, so an unknown ID throws and leaves the selection
    // and the dialog as they were.
    if (!loaded.some(({ id }) => id === groupSessionId))
      throw new Error(`openGroupSession was called with an invalid session ID: ${groupSessionId}`);
    setSelectedId(groupSessionId);
    // Without the option this is set back to false, so one opening at the reviews does not affect
    // the next.
    setShouldOpenToReviews(options?.openToReviews === true);
    openDialog({ groupSessionId });
  }
  const openGroupSession: OpenGroupSession = useStableCallback((...call) => open(sessions, ...call));

  // Outdated data is loaded again only once the dialog is unmounted, so this does not disturb a
  // form in use. The coupon of the state has to come after the spread props, as it replaces the
  // one that the host passed.
  const { loaded, error, isReloading, reload } = useWidgetInitialization({
    dispatch,
    isOutdated: state.isOutdated && dialogState === DialogState.unmounted,
    initializeWithApi: initializeGroupSessionList,
    initializationOptions: { ...props, coupon: state.coupon, deferInit: false },
    onWidgetInitialized(outcome) {
      if (outcome.error) return props.onInitializationEvent?.(outcome);
      // Pass on the sessions, because the host may open one before this component has rendered with them.
      const found = sessionsOf(outcome.groupSessions);
      props.onInitializationEvent?.({ ...outcome, openGroupSession: (...call) => open(found, ...call) });
    },
  });

  // The memo keeps the same context value while its parts are unchanged. Otherwise each render,
  // such as one for a new selection, would also render the consumers of the context again.
  const context = useMemo(
    () => ({ nativePreCallData, features, conversationTypes: [], onPurchase, showExpertRating, shouldOpenToReviews }),
    [nativePreCallData, features, onPurchase, showExpertRating, shouldOpenToReviews],
  );
  return (
    <WidgetContext value={context}>
      <ThemeProvider primaryColor={props.primaryColor} overrides={props.themeOverrides}>
        <AnalyticsProvider metadata={{ groupSessionId: selectedId }}>
          <GroupSessionContent loading={!loaded} {...{ sessions, openGroupSession, cardButtonText }} />
          <ConnectFormDialog state={dialogState} onClose={closeDialog} showLoadingIndicator={isReloading}>
            {selected && !error ? (
              // The key restarts the wizard when another session is opened while the dialog is closing.
              <SingleGroupCallForm
                key={selected.id}
                session={selected}
                widgetState={{ ...state, moneyBackGuarantee }}
                onReload={reload}
                {...{ dispatch, consentType }}
              />
            ) : (
              <MissingData error={error} onRetry={reload} />
            )}
          </ConnectFormDialog>
        </AnalyticsProvider>
      </ThemeProvider>
    </WidgetContext>
  );
}
