/*
 * Collects the URIs that tell which vocabulary a code in a health record comes from. Public
 * vocabularies have fixed URIs of their own, while the organisation's are paths under one
 * namespace. In FHIR a code is identified by its system together with its value, so a changed URI
 * no longer matches records that hold the old one.
 */
import { breathDeviceSystem, ORG_FHIR_NAMESPACE } from './identifiers';

/**
 * The templates below extend this, so `units` ends in `/fhir/units`. A path can differ from its
 * key: `activitySlug` is under `program/`.
 */
const namespace = `${ORG_FHIR_NAMESPACE}/fhir`;

/** The FHIR code systems used in health records. */
export const codeSystems = {
  loinc: 'http://loinc.org',
  snomed: 'http://snomed.info/sct',
  ucum: 'http://unitsofmeasure.org',
  hl7Race: 'http://hl7.org/fhir/v3/Race',
  breathDevice: breathDeviceSystem,

  namespace,
  dataset: `${namespace}/dataset`,
  units: `${namespace}/units`,
  activity: `${namespace}/activity`,
  nutrition: `${namespace}/nutrition`,
  trackTileValue: `${namespace}/track-tile-value`,
  trackTilePillarValue: `${namespace}/track-tile-pillar-value`,
  source: `${namespace}/source`,
  deviceSource: `${namespace}/device-source`,
  internalSurvey: `${namespace}/internal-survey`,
  activitySlug: `${namespace}/program/activitySlug`,

  // Health profile questions
  tobacco: `${namespace}/tobacco`,
  race: `${namespace}/race`,
  educationLevel: `${namespace}/education-level`,
  primaryConcern: `${namespace}/primary-concern`,
  occupationCategory: `${namespace}/occupation-category`,
  diagnosedConditions: `${namespace}/diagnosed-conditions`,
  stressLevel: `${namespace}/stress-level`,
  exercisePattern: `${namespace}/exercise-pattern`,
  familyConditions: `${namespace}/family-conditions`,
  dietaryPattern: `${namespace}/dietary-pattern`,
  wellnessProfessional: `${namespace}/wellness-professional`,
};
