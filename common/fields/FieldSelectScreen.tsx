/*
 * Lets the user choose among a field's options and stores the choice on leaving. Taps change only
 * local state, by the rules in withChoice. Saving hands the newest selection to the field's
 * onSave, and the header's delete button calls its onClear. Both go through closeAfter, which
 * marks the route as saving, waits for the result and then closes the editor.
 */
import { useEffect, useState } from 'react';
import { useReadableState, useStableCallback } from '@/common/helpers';
import { SelectType } from '@/common/lists';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { presentKWError } from '@/core/errors';
import { showAlert } from '@/platform/views/dialogs';
import { convertValueToArrayValue, FieldSelectList } from './FieldSelectList';
import type { SelectField } from './fieldTypes';
import { InputModal } from './InputModal';
import type { FieldSelectParams } from './routes';

/** The editor of every field with options. */
export default function FieldSelectScreen(props: ScreenProps<FieldSelectParams>) {
  const field = props.route.params?.field;
  return field ? <FieldSelect {...props} field={field} /> : null;
}

function FieldSelect({ navigation, route, field }: ScreenProps<FieldSelectParams> & { field: SelectField }) {
  // Keeps the selection from the first render, because storeChoice compares with it by identity to
  // see whether anything was changed.
  const [initial] = useState(() => convertValueToArrayValue(field.value));
  const [chosen, setChosen, readChosen] = useReadableState(initial);
  const isSaving = route.params?.isSaving ?? false;
  const isMultiple = field.selectType === SelectType.Multiple;

  async function closeAfter(store: () => unknown) {
    if (isSaving) return;
    navigation.setParams({ isSaving: true });
    // Block leaving during the save. Otherwise the user could reopen the editor and save a second choice, and the
    // server would store both.
    const allowLeaving = navigation.addListener('beforeRemove', (event) => event.preventDefault());
    // A failure is presented, but the editor closes all the same. A store function that returns
    // nothing closes it without waiting for a server.
    try {
      await store();
    } catch (failure) {
      void presentKWError(failure);
    }
    // Must come before closeScreen, or the listener would block this closing too.
    allowLeaving();
    closeScreen(navigation, route);
  }

  const remove = useStableCallback(() => void closeAfter(() => field.onClear?.(field)));
  // The header gets the delete action through the params. The callback has to stay the same
  // between renders, since a new one would rerun this effect, and setParams would render the
  // screen again.
  useEffect(() => navigation.setParams({ onDeletePressed: remove }), [navigation, remove]);

  function storeChoice() {
    const newest = readChosen();
    // Only an untouched selection skips the save. Unticking an option and ticking it again makes a
    // new array, which is stored even with equal contents.
    if (field.selectType === SelectType.Multiple) return newest === initial ? undefined : field.onSave([...newest]);
    const [value] = newest;
    return value && value !== initial[0] ? field.onSave(value) : undefined;
  }

  // These start from the newest selection, because a busy phone hands over several taps before React renders.
  function save() {
    if (hasChoice(readChosen())) void closeAfter(storeChoice);
  }
  function select(key: string) {
    // withChoice returns the very same array when the limit is reached, so identity tells a
    // refusal from a change.
    const isRefused = withChoice(field, readChosen(), key) === readChosen();
    if (isRefused && isMultiple && field.limitAlertMessage) showAlert(field.limitAlertMessage);
    setChosen((current) => withChoice(field, current, key));
  }
  const deselect = (key: string) => setChosen((current) => current.filter((other) => other !== key));

  return (
    <InputModal field={field} canSave={hasChoice(chosen)} isSaving={isSaving} onSave={save}>
      <FieldSelectList
        options={field.options}
        value={chosen}
        selectType={field.selectType}
        onSelect={select}
        onDeselect={isMultiple ? deselect : undefined}
      />
    </InputModal>
  );
}

/**
 * Decides both whether the save button is enabled and whether save does anything. An empty
 * selection can't be saved, only deleted from the header.
 */
const hasChoice = (chosen: readonly string[]) => chosen.some(Boolean);

/** Adds an option to the selection. Returns the same selection if the limit is reached. */
function withChoice(field: SelectField, chosen: readonly string[], key: string): readonly string[] {
  // The order of these checks matters: "None" is handled before the limit, so it can replace a
  // full selection. With a limit of 3, a fourth option leaves the three as they are, while "None"
  // becomes the only choice. Any other option removes "None" again.
  const none = field.options.find(({ isNA }) => isNA)?.value;
  if (field.selectType === SelectType.Single || key === none) return [key];
  if (field.limit && chosen.length >= field.limit) return chosen;
  return [...chosen, key].filter((other) => other !== none);
}
