/** Identifiers shared by the app and its backend. Keep this file plain data: the local server imports it too. */

/** The base URL of all the organisation's code systems. */
export const ORG_FHIR_NAMESPACE = 'http://norvale.example';

/** The account that every user belongs to. Research projects have their own accounts as well. */
export const CONSUMER_ACCOUNT_ID = 'norvaleovra';

/** The tag of all health records of the consumer account. */
export const consumerDatasetId = '6f1d2a52-3b7e-4c0a-9a57-0d1f5f6c2e10';

export const clientId = 'quorid-app';

export const agreements = {
  licence: { id: '2c9a5d1e-7f43-4b6b-8a0d-51e3c7b9d204', version: '3' },
  privacy: { id: '9b1e4f70-62ad-4d38-b5c1-e08f3a6d7712', version: '3' },
};

export const breathDeviceSystem = 'https://breath.example/biosense-research';

/** Where the local server plays the part of the external video site. */
export const videoSitePaths = { main: '/cdn/video-site', shortLinks: '/cdn/video-links' };
