/*
 * Maps a kind of integration to what its card shows beyond the name: a logo, a help link, and one
 * text for each side of being connected. The texts are functions, so `t` runs when a text is asked
 * for and not when the module loads, while the help links are built once, at load. `Partial` makes
 * a missing kind legal, so a reader of the table must handle undefined.
 */
import type { ComponentType } from 'react';
import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import type { EHRType } from '../wearableTypes';
import {
  AppleHealthLogo,
  DexcomLogo,
  FitbitLogo,
  GarminLogo,
  GoogleFitLogo,
  KetoMojoLogo,
  OuraLogo,
  ReadoutHealthLogo,
  SamsungHealthLogo,
} from './logos';

type WearableKind = {
  Logo: ComponentType;
  helpUrl: string;
  /** Shown while the integration isn't connected. */
  intro: (wearableName: string) => string;
  /** Shown while it is connected. */
  note: () => string;
};

/**
 * This is plain joining, so `helpOrigin` must not end in a slash: the paths below bring their own
 * at the start.
 */
const article = (path: string) => settings.helpOrigin + path;

/**
 * Works in two steps: the table fixes the data types, and the name is passed later. The sentence
 * is one translation with placeholders, so for Dexcom it begins "Connecting Dexcom allows you to
 * sync data like blood glucose." The list of data types is translated separately, before it is
 * inserted.
 */
const syncs = (dataTypes: () => string) => (wearableName: string) =>
  t(
    'Connecting {{wearableName}} allows you to sync data like {{supportedSyncTypes}}. You can disconnect from {{wearableName}} at any time from this screen.',
    { wearableName, supportedSyncTypes: dataTypes() },
  );

/** The card of any other kind shows only its name and buttons. */
export const wearableKinds: Partial<Record<EHRType, WearableKind>> = {
  healthKit: {
    Logo: AppleHealthLogo,
    helpUrl: article('/ia/wearables-sync-apple-health/'),
    intro: syncs(() => t('weight, sleep, activity, mindful minutes, and blood glucose')),
    // Like Samsung Health, this source syncs when the app opens, while the notes of the other
    // kinds speak of records that arrive from a cloud or from another app.
    note: () => t('Apple Health records will sync each time you open the app.'),
  },
  dexcom: {
    Logo: DexcomLogo,
    helpUrl: article('/ia/wearables-sync-dexcom/'),
    intro: syncs(() => t('blood glucose')),
    note: () =>
      t(
        'Dexcom records will be ingested periodically in the cloud. You will need to sync with the Dexcom app, which will then impose a 3 hour delay when syncing your records.',
      ),
  },
  fitbit: {
    Logo: FitbitLogo,
    helpUrl: article('/ia/wearables-sync-fitbit/'),
    intro: syncs(() => t('weight, sleep, and activity')),
    note: () =>
      t(
        "Fitbit records will be ingested once they are available from Fitbit's cloud. You may need to sync with the Fitbit app if records appear to be missing.",
      ),
  },
  garmin: {
    Logo: GarminLogo,
    helpUrl: article('/ia/wearables-sync-garmin/'),
    intro: syncs(() => t('weight, sleep, and activity')),
    note: () => t('Garmin records will sync once they are available in the Garmin Connect app.'),
  },
  googleFit: {
    Logo: GoogleFitLogo,
    helpUrl: article('/ia/wearables-sync-google-fit/'),
    // Ignores the name that it is given, because the whole text is written out here. It reaches
    // `t` as it stands, double spaces included, so even a change of spacing changes what `t`
    // receives.
    intro: () =>
      t(
        'Google Fit is an open platform that lets you control your fitness data from multiple apps and devices.  Connecting to Google Fit allows you to sync data like weight, sleep, activity, mindful minutes, and blood glucose.  You can disconnect from Google Fit at any time from this screen.',
      ),
    note: () =>
      t(
        'Google Fit records will be ingested periodically in the cloud. You may need to sync with the Google Fit app if records appear to be missing.',
      ),
  },
  ketoMojo: {
    Logo: KetoMojoLogo,
    helpUrl: article('/ia/wearables-sync-keto-mojo/'),
    intro: syncs(() => t('blood ketones and blood glucose')),
    note: () =>
      t('Keto-Mojo records will sync once they are available in the MyMojoHealth app or Keto-Mojo Classic app.'),
  },
  oura: {
    Logo: OuraLogo,
    helpUrl: article('/ia/wearables-sync-oura/'),
    intro: syncs(() => t('sleep, mindful minutes, and activity')),
    note: () =>
      t(
        'Oura records will be ingested periodically in the cloud. You will need to sync with the Oura app for your records to be available.',
      ),
  },
  readoutHealth: {
    Logo: ReadoutHealthLogo,
    helpUrl: article('/ia/wearables-sync-readout-health/'),
    intro: syncs(() => t('breath ketones')),
    // The app to sync with has another name than the integration.
    note: () =>
      t(
        'Readout Health records will be ingested periodically in the cloud. You will need to sync with the Biosense app for your records to be available.',
      ),
  },
  shealth: {
    Logo: SamsungHealthLogo,
    helpUrl: article('/ia/wearables-sync-shealth/'),
    intro: syncs(() => t('weight, activity, and sleep')),
    note: () => t('Samsung Health records will sync each time you open the app.'),
  },
};
