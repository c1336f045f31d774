/*
 * Turns a profile question with coded answers into a select field that shows, saves and clears the
 * answer. The first call of `profileQuestion` fixes how answers are stored, in one value or in a
 * component for each choice, and the second adds the question itself. A save turns the chosen
 * codes into concepts, puts them in an observation, and creates that or updates the stored one.
 * The stored answers can be loaded again to see whether a change has arrived, so a lost response
 * needn't lead to a second answer.
 */
import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { convertValueToArrayValue, type FieldContext, FieldType, OvraDataFields } from '@/common/fields';
import { SelectType } from '@/common/lists';
import { listText, localISOString } from '@/core/format';
import { codingForObservationType } from '@/graphql/coding';
import type {
  CodingsFragment,
  MultiSelectObservationsFragment,
  SelectObservationsFragment,
} from '@/graphql/healthProfileDocuments.generated';
import { getMostRecentValueForPatient, ownCodings } from '@/graphql/profile';
import type { CodeableConceptIn, ObservationIn } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce, entryCreator, ignoreFailedCheck } from '@/graphql/writes';
import { datasetTag } from '../measurements/measurementInput';
import type { CreatedObservation } from '../observations/observationCache';
import { type DeleteMutation, deleteObservation, newObservation } from '../observations/observationChanges';
import { conceptsFor, optionsOf } from './answers';
import {
  CreateCodeableObservationMutationDocument,
  CreateComponentCodeableObservationMutationDocument,
  UpdateCodeableObservationMutationDocument,
  UpdateComponentCodeableObservationMutationDocument,
} from './fields.generated';
import { reconcileMultipleSelect } from './reconcileMultipleSelect';
import { loadAnswers } from './storedFields';

type Name =
  | 'exercisePattern'
  | 'dietaryPattern'
  | 'primaryHealthConcern'
  | 'occupation'
  | 'diagnosedConditions'
  | 'familyConditions';

type Question<Own extends Name> = {
  /**
   * Also the key of the question's options, coding, field id and stored answers, so it has to
   * exist in each of those maps.
   */
  name: Own;
  title: string;
  question: string;
  deleteMutation: DeleteMutation;
  /** The code of the answer "None", which excludes all others. */
  none?: string;
  /** Whether the stored answer has a reference to the patient. */
  hasSubject?: boolean;
};

type Stored<Answer> = Answer | null | undefined;
/** An answer with several choices has a component for each. */
type Parts = { component?: readonly unknown[] | null };
type Variables = { observation: ObservationIn };

/** How a question's answer is stored. */
type Storage<Answer, Value, Type extends SelectType> = {
  selectType: Type;
  codingsOf(stored: Stored<Answer>, name: Name): { code: string | null; display: string | null }[];
  /**
   * Gives null if there is no code, which the field takes as unanswered.
   */
  selectedFrom(codes: string[]): Value | null;
  /**
   * `stored` is the answer to be changed. Only the storage with components needs it, to fit the
   * new choices to the old ones.
   */
  toStored(concepts: CodeableConceptIn[], stored: Stored<Parts>): ObservationIn;
  createMutation: TypedDocumentNode<{ createObservation: CreatedObservation | null }, Variables>;
  updateMutation: TypedDocumentNode<object, Variables>;
};

const createAnswer = entryCreator<{ id: string; effectiveDateTime: string | null }>();

/**
 * The two calls let TypeScript infer the types of the storage first and the literal name of each
 * question afterwards.
 */
const profileQuestion =
  <
    Answer extends Parts & { id: string; effectiveDateTime: string | null },
    Value extends string | string[],
    Type extends SelectType,
  >({
    selectType,
    codingsOf,
    selectedFrom,
    toStored,
    createMutation,
    updateMutation,
  }: Storage<Answer, Value, Type>) =>
  <Own extends Name>({ name, title, question, deleteMutation, none, hasSubject }: Question<Own>) => {
    // With `none` set to '0110', the option of that value gets `isNA` true and the others false.
    // Without `none`, the options stay as they are.
    const buildOptions = (options: CodingsFragment | null) =>
      optionsOf(name, options).map((option) => (none ? { ...option, isNA: option.value === none } : option));

    // `?? []` inside `flatMap` drops codings without a code.
    const getSelectedValue = (stored: Stored<Answer>) =>
      selectedFrom(codingsOf(stored, name).flatMap(({ code }) => code ?? []));

    const reload = async (client: ApolloClient) => (await loadAnswers(client, name))?.edges.map(({ node }) => node);

    // An empty text becomes undefined, so an unanswered question has no display value.
    const getDisplayValue = (stored: Stored<Answer>) =>
      listText(codingsOf(stored, name).flatMap(({ display }) => display ?? [])) || undefined;

    const onSave =
      (stored: Stored<Answer>, { fieldOptions, patientId }: FieldContext, client: ApolloClient) =>
      async (value: Value) => {
        const codes = convertValueToArrayValue(value);
        const concepts = conceptsFor(fieldOptions[name], codes);
        // Codes that match no option are dropped. If none is left, nothing is sent and the stored
        // answer stays.
        if (concepts.length === 0) return undefined;
        // "None" also has to remove what another device has added. If that can't be read, remove at least what is known.
        const answers = none && stored && codes.includes(none) ? await reload(client).catch(ignoreFailedCheck) : [];
        // Undefined if nothing was loaded or the answer is gone, and then `stored` is used below.
        const latest = answers?.find(({ id }) => id === stored?.id);
        const observation: ObservationIn = {
          resourceType: 'Observation',
          code: { coding: [codingForObservationType(name)] },
          // A changed answer gets a new time too.
          effectiveDateTime: localISOString(),
          meta: { tag: [datasetTag] },
          ...(hasSubject && { subject: { reference: `Patient/${patientId}` } }),
          ...toStored(concepts, latest ?? stored),
        };
        const { draft, isSame, send } = newObservation(client, createMutation, observation);
        if (!stored)
          return createAnswer({
            draft,
            isSame,
            send,
            // No older answer can be taken for this one, because none has the same time.
            known: [],
            reload: () => reload(client),
          });
        // The id makes this a change of the stored answer instead of a new one.
        const variables = { observation: { ...observation, id: stored.id } };
        // The check needs both the id and the content, because the id alone would also match the
        // answer as it was before the change.
        return changeOnce(
          () => accepted(client.mutate({ mutation: updateMutation, variables })),
          async () => Boolean((await reload(client))?.some((answer) => answer.id === stored.id && isSame(answer))),
        );
      };

    const onClear = (stored: Stored<Answer>, client: ApolloClient) => () =>
      // `stored` has no code, because the profile's query doesn't select it.
      stored
        ? deleteObservation(client, deleteMutation, { ...stored, code: null }, () => loadAnswers(client, name))
        : undefined;

    return {
      buildOptions,
      getSelectedValue,
      getDisplayValue,
      onSave,
      onClear,
      // The handlers keep the `stored` of this call, so build the field again when the answer
      // changes. A field built while there was no answer would create another one at its next
      // save.
      createFieldData: (stored: Stored<Answer>, context: FieldContext, client: ApolloClient) => ({
        type: FieldType.select as const,
        selectType,
        id: OvraDataFields[name],
        title,
        question,
        options: buildOptions(context.fieldOptions[name]),
        value: getSelectedValue(stored),
        displayValue: getDisplayValue(stored),
        lastUpdatedTime: stored?.effectiveDateTime ? new Date(stored.effectiveDateTime) : null,
        onSave: onSave(stored, context, client),
        onClear: onClear(stored, client),
      }),
      getMostRecentValueForPatient: getMostRecentValueForPatient[name],
    };
  };

export const singleChoice = profileQuestion({
  selectType: SelectType.Single,
  // At most one coding is kept, so a concept with several codings still gives one value and one
  // text.
  codingsOf: (stored: Stored<SelectObservationsFragment['edges'][number]['node']>, name) =>
    ownCodings(stored?.valueCodeableConcept, name).slice(0, 1),
  selectedFrom: ([code]) => code ?? null,
  // Takes the first concept. There is one, because a save without concepts ends earlier.
  toStored: ([valueCodeableConcept]) => ({ valueCodeableConcept }),
  createMutation: CreateCodeableObservationMutationDocument,
  updateMutation: UpdateCodeableObservationMutationDocument,
});

export const multipleChoice = profileQuestion({
  selectType: SelectType.Multiple,
  // Each component contributes its own codings, and an answer without components gives an empty
  // list.
  codingsOf: (stored: Stored<MultiSelectObservationsFragment['edges'][number]['node']>, name) =>
    (stored?.component ?? []).flatMap((component) => ownCodings(component?.valueCodeableConcept, name)),
  selectedFrom: (codes) => (codes.length > 0 ? codes : null),
  // An empty entry from `reconcileMultipleSelect` is passed on as it is and not filtered out, so
  // the components keep their positions.
  toStored: (concepts, stored) => ({
    component: reconcileMultipleSelect(concepts, stored).map(
      (valueCodeableConcept) => valueCodeableConcept && { valueCodeableConcept },
    ),
  }),
  createMutation: CreateComponentCodeableObservationMutationDocument,
  updateMutation: UpdateComponentCodeableObservationMutationDocument,
});
