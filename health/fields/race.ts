/*
 * Builds the single-choice question about a patient's race and writes the answer back. The answer
 * is one entry among the patient's extensions, and a write replaces that whole list. So saving and
 * clearing both load the list again first, exchange or drop the race entry, and send the result
 * through `updateExtension`. The shown value comes from the stored extension that the caller
 * passes in.
 */
import type { ApolloClient } from '@apollo/client';
import { type FieldContext, FieldType, OvraDataFields, type SingleSelectField } from '@/common/fields';
import { SelectType } from '@/common/lists';
import { t } from '@/core/i18n';
import { FHIR_RACE_SYSTEM } from '@/graphql/coding';
import type { CodingsFragment } from '@/graphql/healthProfileDocuments.generated';
import { isRaceExtension, ownCodings, type ProfilePatient } from '@/graphql/profile';
import type { ExtensionIn } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce } from '@/graphql/writes';
import { updatePatientOnOvraData } from '../observations/ovraDataCache';
import { codingOf, conceptsFor, optionsOf } from './answers';
import { UpdateExtensionMutationDocument } from './fields.generated';
import { loadPatient } from './storedFields';

type Extension = NonNullable<ProfilePatient['extension']>[number];
type Stored = Pick<Extension, 'valueCodeableConcept'> | null | undefined;

/**
 * Only the first race coding counts. Without an extension or a coding this is undefined, which the
 * getters below pass on as no answer.
 */
const codingIn = (stored: Stored) => ownCodings(stored?.valueCodeableConcept, 'race')[0];

export const buildOptions = (options: CodingsFragment | null) => optionsOf('race', options);

export const getSelectedValue = (stored: Stored) => codingIn(stored)?.code ?? null;

/** Leaves out a remark in parentheses after the name. */
export function getDisplayValue(stored: Stored) {
  const display = codingIn(stored)?.display ?? undefined;
  // In `Asian (remark)` the parenthesis is at 6, so the slice ends at 5 and drops the space too.
  // Without a parenthesis the position is -1 and the name stays whole.
  const remark = display?.indexOf('(') ?? -1;
  return remark > 1 ? display?.slice(0, remark - 1) : display;
}

/** Copies only the fields that the server accepts as input. */
const toInput = ({ url, valueCodeableConcept }: Extension): ExtensionIn => ({
  url: url ?? '',
  valueCodeableConcept: valueCodeableConcept && { coding: valueCodeableConcept.coding?.map(codingOf) },
});

/**
 * Reloads the patient, because extensions missing from an outdated list would be lost when the
 * list is replaced.
 */
const loadExtensions = async (patientId: string, client: ApolloClient) =>
  ((await loadPatient(client, patientId))?.extension ?? []).map(toInput);

/** Replaces all of the patient's extensions. */
export const updateExtension = (patientId: string, client: ApolloClient, extension: ExtensionIn[] | null) =>
  changeOnce(
    () =>
      accepted(
        client.mutate({
          mutation: UpdateExtensionMutationDocument,
          variables: { patientId, extension },
          update: updatePatientOnOvraData,
        }),
      ),
    async () => JSON.stringify(await loadExtensions(patientId, client)) === JSON.stringify(extension ?? []),
  );

export const onSave =
  ({ patientId, fieldOptions }: FieldContext, client: ApolloClient) =>
  async (code: string) => {
    const [valueCodeableConcept] = conceptsFor(fieldOptions.race, [code]);
    // Without a concept for the code, nothing is loaded or sent.
    if (!valueCodeableConcept) return undefined;
    // The keys are in the same order as in `toInput`, since `updateExtension` compares the lists
    // as JSON text.
    const race = { url: FHIR_RACE_SYSTEM, valueCodeableConcept };
    const extensions = await loadExtensions(patientId, client);
    const index = extensions.findIndex(isRaceExtension);
    // With three extensions and the race at 1, that one is replaced in place. Without a race the
    // index is 3, where there is nothing to remove, so the new one is appended.
    return updateExtension(patientId, client, extensions.toSpliced(index < 0 ? extensions.length : index, 1, race));
  };

export const onClear =
  ({ patientId }: FieldContext, client: ApolloClient) =>
  async () => {
    const others = (await loadExtensions(patientId, client)).filter((one) => !isRaceExtension(one));
    // An emptied list is sent as null, which `updateExtension` compares as an empty list.
    return updateExtension(patientId, client, others.length > 0 ? others : null);
  };

export const createRaceFieldData = (
  stored: Stored,
  context: FieldContext,
  client: ApolloClient,
): SingleSelectField => ({
  type: FieldType.select,
  selectType: SelectType.Single,
  id: OvraDataFields.race,
  title: t('Race'),
  question: t('What is your primary race?'),
  options: buildOptions(context.fieldOptions.race),
  value: getSelectedValue(stored),
  displayValue: getDisplayValue(stored),
  lastUpdatedTime: null,
  onSave: onSave(context, client),
  onClear: onClear(context, client),
});
