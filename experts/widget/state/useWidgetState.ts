import { useEffect, useMemo, useReducer } from 'react';
import { useStableCallback } from '@/common/helpers';
import { setWidgetProps } from './actions';
import { getInitialState, selectedExpert, stateReducer } from './stateReducer';
import type { ConversationType, WidgetState } from './types';

/** What the host knows about the user and the booking. */
export type CustomerProps = {
  customerName?: string;
  customerEmail?: string;
  customerPhone?: string;
  moneyBackGuarantee?: boolean;
  /** Sent to the expert with the booking. */
  screenPopParams?: string;
  coupon?: string;
};

type Options = { account: string; conversationTypes?: ConversationType[]; customer: CustomerProps };

/**
 * The widget's state. It follows the host's values, which may come late, except for the coupon: another one remounts the
 * widget, and the same one may be used up by now.
 */
export function useWidgetState({ account, conversationTypes, customer }: Options) {
  const hostProps = {
    screenPopParams: customer.screenPopParams,
    nameInputValue: customer.customerName,
    emailInputValue: customer.customerEmail,
    phoneInputValue: customer.customerPhone,
    moneyBackGuarantee: customer.moneyBackGuarantee,
  };
  const [stored, dispatch] = useReducer(
    stateReducer,
    { account, conversationTypes, coupon: customer.coupon, ...hostProps },
    getInitialState,
  );
  const updateState = useStableCallback(() => dispatch(setWidgetProps(hostProps)));
  const hostPropsText = JSON.stringify(hostProps);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the host's values change, not their object
  useEffect(updateState, [hostPropsText, updateState]);
  const widgetState = useMemo<WidgetState>(
    () => ({ ...stored, expertiseSourceData: selectedExpert(stored) }),
    [stored],
  );
  return [widgetState, dispatch] as const;
}
