import { useMemo, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { ConnectFrame } from './ConnectFrame';
import type { ConsentType } from './consentType';
import { DialogState, useOpenCloseDialog } from './dialog';
import { type NativePreCallData, type Purchase, WidgetContext } from './display';
import {
  type InitializationOutcome,
  initializeForAccount,
  initializeForGroupCall,
  useWidgetInitialization,
} from './init';
import type { PresentationOptions } from './presentations';
import { type ConversationType, type CustomerProps, useWidgetState } from './state';
import { WidgetVariant } from './variants';

/** The props that decide which data the widget loads. */
export type KeyProps = {
  /** The account of the expert service. */
  account: string;
  /** Offers only experts with this tag. */
  tag?: string | null;
  directory?: string | null;
  expertIdFilter?: string | null;
  /** Offers this group session instead of experts. */
  groupSessionIdFilter?: string | null;
  conversationTypes?: ConversationType[];
  coupon?: string;
};

/** `openDialog` is missing after a failure. */
type InitializationEvent = InitializationOutcome & { openDialog?: () => void };

export type WidgetHostProps = PresentationOptions &
  Omit<CustomerProps, 'coupon'> & {
    variant?: WidgetVariant;
    /** With the transparent variant, loads nothing until the dialog is opened. */
    lazyLoad?: boolean;
    /** The host is still loading a prop that decides which data the widget loads. */
    isWaiting?: boolean;
    primaryColor?: string;
    consentType?: ConsentType;
    /** Topics to choose from in the first step. */
    questions?: string[];
    skipInitialQuestion?: boolean;
    showExpertRating?: boolean;
    nativePreCallData?: NativePreCallData[];
    onPurchase?: (purchase: Purchase) => void;
    onInitializationEvent?: (event: InitializationEvent) => void;
  };

type StatefulConnectProps = KeyProps & WidgetHostProps & { onDialogStateChange: (isOpen: boolean) => void };

/** Holds one booking, and loads the experts or the group session for it. */
export function StatefulConnect({ onDialogStateChange, ...props }: StatefulConnectProps) {
  const { account, tag = null, directory = null, expertIdFilter = null, groupSessionIdFilter = null } = props;
  const { nativePreCallData, showExpertRating = true } = props;
  const [widgetState, dispatch] = useWidgetState({
    account,
    conversationTypes: props.conversationTypes,
    customer: props,
  });
  const { conversationTypes, features } = widgetState;
  const [deferInit, setDeferInit] = useState(props.lazyLoad === true && props.variant === WidgetVariant.transparent);

  const { dialogState, openDialog, closeDialog } = useOpenCloseDialog(
    { account, tag, groupSessionIdFilter, expertIdFilter, directory },
    (isOpen) => {
      onDialogStateChange(isOpen);
      if (isOpen) setDeferInit(false);
    },
  );

  const { loaded, error, isReloading, clearError } = useWidgetInitialization({
    dispatch,
    // The wizard still uses the old data.
    isOutdated: widgetState.isOutdated && dialogState === DialogState.unmounted,
    initializeWithApi: (api, options) =>
      groupSessionIdFilter
        ? initializeForGroupCall(api, { ...options, groupSessionIdFilter })
        : initializeForAccount(api, { ...options, directory, conversationTypes, tag, expertIdFilter }),
    initializationOptions: { deferInit: deferInit || props.isWaiting === true, account, coupon: widgetState.coupon },
    onWidgetInitialized: (outcome) =>
      props.onInitializationEvent?.(outcome.error ? outcome : { ...outcome, openDialog: () => openDialog() }),
  });

  const onPurchase = useStableCallback((purchase: Purchase) => props.onPurchase?.(purchase));

  const context = useMemo(
    () => ({
      nativePreCallData,
      features,
      conversationTypes,
      onPurchase,
      showExpertRating,
    }),
    [nativePreCallData, features, conversationTypes, onPurchase, showExpertRating],
  );
  return (
    <WidgetContext value={context}>
      <ConnectFrame
        {...props}
        dialogState={dialogState}
        onConnectPress={() => openDialog()}
        closeDialog={closeDialog}
        loadingInitialData={!loaded}
        isReloading={isReloading}
        error={error}
        onReloadData={clearError}
        widgetState={widgetState}
        dispatch={dispatch}
      />
    </WidgetContext>
  );
}
