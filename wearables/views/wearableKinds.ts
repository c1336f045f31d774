import type { ComponentType } from 'react';
import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import type { EHRType } from '../vocabulary';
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

const article = (path: string) => settings.helpOrigin + path;

const syncs = (dataTypes: () => string) => (wearableName: string) =>
  t('7db4663e8fa2787c1df2d665b1a87478', {
    defaultValue:
      'Connecting {{wearableName}} allows you to sync data like {{supportedSyncTypes}}. You can disconnect from {{wearableName}} at any time from this screen.',
    wearableName,
    supportedSyncTypes: dataTypes(),
  });

/** The card of any other kind shows only its name and buttons. */
export const wearableKinds: Partial<Record<EHRType, WearableKind>> = {
  healthKit: {
    Logo: AppleHealthLogo,
    helpUrl: article('/ia/wearables-sync-apple-health/'),
    intro: syncs(() =>
      t('1d9c8ab1445d94a722d1419df031b096', {
        defaultValue: 'weight, sleep, activity, mindful minutes, and blood glucose',
      }),
    ),
    note: () =>
      t('b56a2798bc7845a084097acf43c3d726', {
        defaultValue: 'Apple Health records will sync each time you open the app.',
      }),
  },
  dexcom: {
    Logo: DexcomLogo,
    helpUrl: article('/ia/wearables-sync-dexcom/'),
    intro: syncs(() => t('03431c034e99dc792593ba3dde58d049', { defaultValue: 'blood glucose' })),
    note: () =>
      t('9057bc050f2748c03076f37fd6fd3dae', {
        defaultValue:
          'Dexcom records will be ingested periodically in the cloud. You will need to sync with the Dexcom app, which will then impose a 3 hour delay when syncing your records.',
      }),
  },
  fitbit: {
    Logo: FitbitLogo,
    helpUrl: article('/ia/wearables-sync-fitbit/'),
    intro: syncs(() => t('ab19a8fa31792f484b50aa613bc24e3c', { defaultValue: 'weight, sleep, and activity' })),
    note: () =>
      t('6baae4975625be89b05b562218e75415', {
        defaultValue:
          "Fitbit records will be ingested once they are available from Fitbit's cloud. You may need to sync with the Fitbit app if records appear to be missing.",
      }),
  },
  garmin: {
    Logo: GarminLogo,
    helpUrl: article('/ia/wearables-sync-garmin/'),
    intro: syncs(() => t('ab19a8fa31792f484b50aa613bc24e3c', { defaultValue: 'weight, sleep, and activity' })),
    note: () =>
      t('4d2d81f38cfe06025286d521d9868f55', {
        defaultValue: 'Garmin records will sync once they are available in the Garmin Connect app.',
      }),
  },
  googleFit: {
    Logo: GoogleFitLogo,
    helpUrl: article('/ia/wearables-sync-google-fit/'),
    intro: () =>
      t('026ba4d3a011ebd78d8882ce8e745e89', {
        defaultValue:
          'Google Fit is an open platform that lets you control your fitness data from multiple apps and devices.  Connecting to Google Fit allows you to sync data like weight, sleep, activity, mindful minutes, and blood glucose.  You can disconnect from Google Fit at any time from this screen.',
      }),
    note: () =>
      t('5f1735d8afdefaf053c605454f4da564', {
        defaultValue:
          'Google Fit records will be ingested periodically in the cloud. You may need to sync with the Google Fit app if records appear to be missing.',
      }),
  },
  ketoMojo: {
    Logo: KetoMojoLogo,
    helpUrl: article('/ia/wearables-sync-keto-mojo/'),
    intro: syncs(() => t('533aa1d0b123d30ac8fa5b3a49b6a151', { defaultValue: 'blood ketones and blood glucose' })),
    note: () =>
      t('7dc87c947db92c6c281bd52e54de9f4e', {
        defaultValue:
          'Keto-Mojo records will sync once they are available in the MyMojoHealth app or Keto-Mojo Classic app.',
      }),
  },
  oura: {
    Logo: OuraLogo,
    helpUrl: article('/ia/wearables-sync-oura/'),
    intro: syncs(() => t('71d1b4841e573e2cf65fec1fb63207c1', { defaultValue: 'sleep, mindful minutes, and activity' })),
    note: () =>
      t('249ca38b7921f0c0734dbd3c686ce701', {
        defaultValue:
          'Oura records will be ingested periodically in the cloud. You will need to sync with the Oura app for your records to be available.',
      }),
  },
  readoutHealth: {
    Logo: ReadoutHealthLogo,
    helpUrl: article('/ia/wearables-sync-readout-health/'),
    intro: syncs(() => t('b2ca677cfc2208bf3f69040333204a82', { defaultValue: 'breath ketones' })),
    note: () =>
      t('f3a960d976bffffc1aa475e2a46a8652', {
        defaultValue:
          'Readout Health records will be ingested periodically in the cloud. You will need to sync with the Biosense app for your records to be available.',
      }),
  },
  shealth: {
    Logo: SamsungHealthLogo,
    helpUrl: article('/ia/wearables-sync-shealth/'),
    intro: syncs(() => t('2c67c589f98f948f06e0440b486f9c1a', { defaultValue: 'weight, activity, and sleep' })),
    note: () =>
      t('4c75efb1f3188a7e413b58934cde4ed5', {
        defaultValue: 'Samsung Health records will sync each time you open the app.',
      }),
  },
};
