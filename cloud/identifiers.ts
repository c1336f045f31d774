/** Names that the app and its services agree on. */
export const fhirNamespace = 'http://norvale.example';
export const consumerAccountId = 'norvaleovra';
export const consumerDatasetId = '6f1d2a52-3b7e-4c0a-9a57-0d1f5f6c2e10';
export const clientId = 'quorid-app';
export const agreements = {
  licence: { projectId: '2c9a5d1e-7f43-4b6b-8a0d-51e3c7b9d204', version: '3' },
  privacy: { projectId: '9b1e4f70-62ad-4d38-b5c1-e08f3a6d7712', version: '3' },
};
export const breathDeviceSystem = 'https://breath.example/biosense-research';

/**
 * The name is appended as it stands: codeSystem('tag') gives the namespace followed by /fhir/tag.
 */
export const codeSystem = (name: string) => `${fhirNamespace}/fhir/${name}`;
/**
 * These URIs are names of public terminologies, not pages to load. Another scheme or an added
 * slash would name a different system.
 */
export const loinc = 'http://loinc.org';
export const snomed = 'http://snomed.info/sct';
export const ucum = 'http://unitsofmeasure.org';
