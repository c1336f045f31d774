import { type ComponentType, useMemo, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { AnalyticsProvider } from '../../../widget/analytics';
import { SingleGroupCallForm } from '../../../widget/BookingForm';
import { ConnectFormDialog, useOpenCloseDialog } from '../../../widget/dialog';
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

const sessionsOf = (page: GroupSessionPage | null) => page?.edges.map(({ node }) => node) ?? [];

/** Loads the sessions once, and registers the user for the one that they open. */
export function StatefulGroupSessionList(props: GroupSessionListProps) {
  const { account, tags, expert, directory, GroupSessionContent, cardButtonText, consentType } = props;
  const { nativePreCallData, onPurchase, showExpertRating = true } = props;
  const [selected, setSelected] = useState<GroupSession>();
  const [shouldOpenToReviews, setShouldOpenToReviews] = useState(false);
  const isMoneyAtStake = selected?.pricing?.totalCost !== 0;
  const [widgetState, dispatch] = useWidgetState({
    account,
    customer: { ...props, moneyBackGuarantee: props.moneyBackGuarantee && isMoneyAtStake },
  });
  const { features } = widgetState;
  const sessions = useMemo(() => sessionsOf(widgetState.groupSessions), [widgetState.groupSessions]);

  const { dialogState, openDialog, closeDialog } = useOpenCloseDialog(
    { account, tags: tags?.join(','), expert, directory },
    props.onDialogStateChange,
  );

  function open(loaded: GroupSession[], ...[groupSessionId, options]: Parameters<OpenGroupSession>) {
    const session = loaded.find(({ id }) => id === groupSessionId);
    if (!session) throw new Error(`openGroupSession was called with an invalid session ID: ${groupSessionId}`);
    setSelected(session);
    setShouldOpenToReviews(options?.openToReviews === true);
    openDialog({ groupSessionId });
  }
  const openGroupSession: OpenGroupSession = useStableCallback((...call) => open(sessions, ...call));

  const { loaded } = useWidgetInitialization({
    dispatch,
    initializeWithApi: initializeGroupSessionList,
    initializationOptions: { ...props, deferInit: false },
    onWidgetInitialized(outcome) {
      if (outcome.error) return props.onInitializationEvent?.(outcome);
      // Pass on the sessions, because the host may open one before this component has rendered with them.
      const found = sessionsOf(outcome.groupSessions);
      props.onInitializationEvent?.({ ...outcome, openGroupSession: (...call) => open(found, ...call) });
    },
  });

  const context = useMemo(
    () => ({ nativePreCallData, features, conversationTypes: [], onPurchase, showExpertRating, shouldOpenToReviews }),
    [nativePreCallData, features, onPurchase, showExpertRating, shouldOpenToReviews],
  );
  return (
    <WidgetContext value={context}>
      <ThemeProvider primaryColor={props.primaryColor} overrides={props.themeOverrides}>
        <AnalyticsProvider metadata={{ groupSessionId: selected?.id }}>
          <GroupSessionContent loading={!loaded} {...{ sessions, openGroupSession, cardButtonText }} />
          <ConnectFormDialog state={dialogState} onClose={closeDialog} showLoadingIndicator={false}>
            {selected && (
              // The key restarts the wizard when another session is opened while the dialog is closing.
              <SingleGroupCallForm key={selected.id} session={selected} {...{ widgetState, dispatch, consentType }} />
            )}
          </ConnectFormDialog>
        </AnalyticsProvider>
      </ThemeProvider>
    </WidgetContext>
  );
}
