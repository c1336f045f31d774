import { useEffect, useEffectEvent, useRef } from 'react';
import { isCodeEqual } from '../model/fhirResources';
import type { Coding, TrackerRecord, TrackerValueRecord, TrackerValuesContext } from '../model/types';
import { dayEditorOf } from '../sync/dayEditor';
import { editorNotifier } from '../sync/events';
import { useTrackTileService } from '../sync/serviceContext';

export type EditedValue = {
  tracker: TrackerRecord;
  trackerValue: TrackerValueRecord;
  valuesContext: TrackerValuesContext;
};

/** Handles the host's save button: saves the value with its new amount and kind, or deletes it at 0. */
export function useSaveOnRequest(
  { tracker, trackerValue, valuesContext }: EditedValue,
  readEdit: () => { value: number; kind: Coding | undefined },
) {
  const service = useTrackTileService();
  const hasTried = useRef(false);
  const save = useEffectEvent(async () => {
    const { value, kind } = readEdit();
    const isUnchanged = value === trackerValue.value && isCodeEqual(kind, trackerValue.code.coding[0]);
    // An earlier attempt that failed may have changed the stored value. Otherwise, what is stored may be newer.
    if (isUnchanged && !hasTried.current) return trackerValue;
    hasTried.current = true;
    const createDate = new Date(trackerValue.createdDate);
    const editor = dayEditorOf({ service, tracker, valuesContext, day: createDate });
    if (value > 0 || isUnchanged) return editor.replaceValue({ value, createDate, kind, id: trackerValue.id });
    await editor.deleteValue(trackerValue);
  });
  useEffect(
    () =>
      editorNotifier.addListener('saveEditTrackerValue', (onSuccess, onFailure) => {
        save().then(onSuccess, onFailure);
      }),
    [],
  );
}
