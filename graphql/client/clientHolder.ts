import type { ApolloClient } from '@apollo/client';
import { BehaviorSubject, filter, firstValueFrom } from 'rxjs';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/** The Apollo client that the screens use, for code outside React. */
export const ApolloClientSubject = new BehaviorSubject<ApolloClient | undefined>(undefined);

export const apolloClientObservable$ = ApolloClientSubject.pipe(filter((client) => client !== undefined));

export const setApolloClient = (client: ApolloClient) => ApolloClientSubject.next(client);

/** Waits until the root has built the client. */
export const getApollo = (): Promise<ApolloClient> => firstValueFrom(apolloClientObservable$);

resetBeforeTest(() => {
  ApolloClientSubject.value?.stop();
  ApolloClientSubject.next(undefined);
});
