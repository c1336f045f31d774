/*
 * Sends the user's client settings to the server through a GraphQL mutation. Four streams are
 * combined into one settings object: the Apollo client, the locale, the measurement system and the
 * user id. Each new combination is uploaded after the previous upload has finished, so an older
 * state cannot overtake a newer one.
 */
import type { ApolloClient } from '@apollo/client';
import { combineLatest, concatMap, distinctUntilChanged, map } from 'rxjs';
import { currentApp } from '@/core/config';
import { isSessionEnded } from '@/core/errors';
import { reducedFailure } from '@/core/monitoring';
import { PreferenceType } from '@/core/preferences';
import {
  appStateObservable$,
  getAuthUserId,
  type LocaleState,
  preferencesObservable$,
  userIdObservable$,
} from '@/core/store';
import { apolloClientObservable$ } from '@/graphql/client';
import { device } from '@/platform/device/device';
import { UpdateClientCacheDocument } from './clientSettings.generated';

type ClientSettings = {
  apolloClient: ApolloClient;
  localeState: LocaleState;
  measurementSystem: string;
  userId: string;
};

/**
 * Joins the locales in order of preference, so `en-US` and `de-DE` become `en-US,de-DE`. A mere
 * change of order counts as a change too.
 */
const languageCodes = ({ preferredLocales }: LocaleState) => preferredLocales.join();

/** Uploads the user's units, languages and time zone whenever they or the user change. */
export function subscribeClientValueCache() {
  // Nothing is emitted until all four streams have delivered a value; after that, a change in one
  // is enough. The locale is compared by time zone and languages, so a new state object that
  // differs only in other fields, such as the clock format, causes no upload.
  combineLatest({
    apolloClient: apolloClientObservable$,
    localeState: appStateObservable$.pipe(
      map(({ localeState }) => localeState),
      distinctUntilChanged(
        (before, after) =>
          before.preferredTimeZone === after.preferredTimeZone && languageCodes(before) === languageCodes(after),
      ),
    ),
    measurementSystem: preferencesObservable$.pipe(
      map((preferences) => preferences[PreferenceType.Base]),
      distinctUntilChanged(),
    ),
    userId: userIdObservable$,
  })
    .pipe(concatMap(upload))
    .subscribe();
}

async function upload({ apolloClient, localeState, measurementSystem, userId }: ClientSettings) {
  // `combineLatest` still has the last user's id after a sign-out. The next sign-in uploads again.
  if (userId !== getAuthUserId()) return;
  // This function must not reject. An error passed on to `concatMap` would end the subscription,
  // and later changes would no longer be uploaded.
  try {
    await apolloClient.mutate({
      mutation: UpdateClientCacheDocument,
      variables: {
        userId,
        app: currentApp(),
        cache: {
          languageCodes: languageCodes(localeState),
          measurementPreferences: { system: measurementSystem },
          platform: device.os,
          timezone: localeState.preferredTimeZone,
          version: device.version,
        },
      },
    });
  } catch (failure) {
    // An upload can still be under way when the session ends, so that failure is not logged.
    if (isSessionEnded(failure)) return;
    console.error(`Failed to send clientValueCache to server with cause: "${reducedFailure(failure).message}"`);
  }
}
