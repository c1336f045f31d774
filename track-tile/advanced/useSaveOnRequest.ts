import { useEffect, useEffectEvent } from 'react';
import { isCodeEqual } from '../model/fhirResources';
import type { Coding, TrackerRecord, TrackerValueRecord, TrackerValuesContext } from '../model/types';
import { notifier } from '../sync/events';
import { deleteValue, writeValue } from '../sync/saveValues';
import { useTrackTileService } from '../sync/serviceContext';

export type EditedValue = {
  tracker: TrackerRecord;
  trackerValue: TrackerValueRecord;
  valuesContext: TrackerValuesContext;
};

/** Answers the host's save button: writes the value with its new amount and kind, or deletes it at 0. */
export function useSaveOnRequest(
  { tracker, trackerValue, valuesContext }: EditedValue,
  value: number,
  kind: Coding | undefined,
) {
  const service = useTrackTileService();
  const save = useEffectEvent(async () => {
    if (value === trackerValue.value && isCodeEqual(kind, trackerValue.code.coding[0])) return trackerValue;
    const place = { service, tracker, valuesContext };
    const createDate = new Date(trackerValue.createdDate);
    const change =
      value > 0
        ? await writeValue(place, { value, createDate, kind, id: trackerValue.id })
        : await deleteValue(place, trackerValue);
    notifier.emit('valuesChanged', [change]);
    return change.drop ? undefined : change.tracker;
  });
  useEffect(
    () =>
      notifier.addListener('saveEditTrackerValue', (onSuccess, onFailure) => {
        save().then(onSuccess, onFailure);
      }),
    [],
  );
}
