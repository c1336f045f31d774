import { useEffect, useReducer } from 'react';
import { useStableCallback } from '@/common/helpers';
import { setWidgetProps } from './actions';
import { getInitialState, stateReducer } from './stateReducer';
import type { ConversationType } from './types';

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

/** The state of one booking. It follows the host's values, which may come late. */
export function useWidgetState({ account, conversationTypes, customer }: Options) {
  const hostProps = {
    screenPopParams: customer.screenPopParams,
    nameInputValue: customer.customerName,
    emailInputValue: customer.customerEmail,
    phoneInputValue: customer.customerPhone,
    moneyBackGuarantee: customer.moneyBackGuarantee,
    coupon: customer.coupon,
  };
  const [widgetState, dispatch] = useReducer(
    stateReducer,
    { account, conversationTypes, ...hostProps },
    getInitialState,
  );
  const updateState = useStableCallback(() => dispatch(setWidgetProps(hostProps)));
  const hostPropsText = JSON.stringify(hostProps);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the host's values change, not their object
  useEffect(updateState, [hostPropsText, updateState]);
  return [widgetState, dispatch] as const;
}
