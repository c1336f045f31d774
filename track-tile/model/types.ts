/** A unit in which a tracker can be shown. */
export type TrackerUnitType = {
  /** UCUM code. */
  code?: string;
  /** The entry's key, which a tracker's `unit` refers to. */
  unit: string;
  display: string;
  displayZero?: string;
  displayOne?: string;
  displayTwo?: string;
  displayFew?: string;
  displayMany?: string;
  displayOther?: string;
  system?: string;
  /** Marks the unit in which quantities are stored. */
  default?: boolean;
  target?: number;
  /** Step of the pillars tile's plus button. */
  increment?: number;
  quickAddAmount?: number;
  stepAmount?: number;
};

/** Observations record quantities, and Procedures record durations. */
export type TrackerResourceType = 'Observation' | 'Procedure';

/** What a user has chosen for an installed tracker. */
export type TrackerInstall = {
  metricId: string;
  unit: string;
  /** The daily target, in `unit`. */
  target: number;
  order?: number;
};

/** A catalogue entry. Once installed, it includes the user's settings. */
export interface TrackerRecord extends Partial<TrackerInstall> {
  /** The metric's id while the tracker is not installed. */
  id: string;
  name: string;
  description?: string;
  resourceType: TrackerResourceType;
  system: string;
  code?: string;
  units: TrackerUnitType[];
  /** #RRGGBB */
  color: string;
  icon?: string;
}

export type Coding = {
  id?: string | null;
  system?: string | null;
  code?: string | null;
  display?: string | null;
};

/** Selects a family of values: ordinary trackers or pillars. */
export type TrackerValuesContext = {
  system: string;
  codeBelow: string;
};

export type TrackerValueRecord = {
  id: string;
  /** A quantity's date-time, or a duration's end. */
  createdDate: string;
  /** In the tracker's stored unit. */
  value: number;
  code: { coding: Coding[] };
};

/** The values of one day by metric. */
export type TrackerDayValues = Record<string, TrackerValueRecord[]>;

export type DateInterval = {
  start: Date;
  end: Date;
};

/** The id under which a tracker's values are stored. */
export const metricKey = (tracker: TrackerRecord) => tracker.metricId ?? tracker.id;

export const isInstalledMetric = (tracker: TrackerRecord): tracker is TrackerRecord & TrackerInstall =>
  tracker.metricId !== undefined && tracker.target !== undefined && tracker.unit !== undefined;

export const extractBulkSettings = ({ unit, order, target, metricId }: TrackerRecord): Partial<TrackerInstall> => ({
  unit,
  order,
  target,
  metricId,
});
