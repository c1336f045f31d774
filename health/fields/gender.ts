/*
 * Builds the select field for the patient's gender, which is stored on the patient itself and not
 * as an observation. Saving and clearing are the same mutation, with null as the cleared value,
 * and the optimistic response shows either at once.
 */
import type { ApolloClient } from '@apollo/client';
import { type FieldContext, FieldType, OvraDataFields, type SingleSelectField } from '@/common/fields';
import { SelectType } from '@/common/lists';
import { t } from '@/core/i18n';
import { genderDictionary, genderOptions } from '@/graphql/profile';
import { type PatientGender, PatientResourceType } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce } from '@/graphql/writes';
import { UpdatePatientGenderMutationDocument } from './fields.generated';
import { loadPatient } from './storedFields';

/**
 * The check loads the patient and compares the stored gender with the wanted one. If no patient is
 * found, the gender is undefined, which differs from null, so a missing patient doesn't pass for a
 * cleared gender.
 */
const updateGender = ({ patientId: id }: FieldContext, client: ApolloClient, gender: PatientGender | null) =>
  changeOnce(
    () =>
      accepted(
        client.mutate({
          mutation: UpdatePatientGenderMutationDocument,
          variables: { patient: { resourceType: PatientResourceType.Patient, id, gender } },
          optimisticResponse: { updatePatient: { __typename: 'Patient', id, gender } },
        }),
      ),
    async () => (await loadPatient(client, id))?.gender === gender,
  );

export const onSave = (context: FieldContext, client: ApolloClient) => (gender: PatientGender) =>
  updateGender(context, client, gender);

export const onClear = (context: FieldContext, client: ApolloClient) => () => updateGender(context, client, null);

/**
 * The handlers are bound to the context and client here, so the field passes only the chosen
 * value.
 */
export const createGenderFieldData = (
  gender: PatientGender | null | undefined,
  context: FieldContext,
  client: ApolloClient,
): SingleSelectField<PatientGender> => ({
  type: FieldType.select,
  selectType: SelectType.Single,
  id: OvraDataFields.gender,
  title: t('Biological Sex'),
  options: genderOptions,
  value: gender,
  displayValue: gender && genderDictionary[gender],
  lastUpdatedTime: null,
  onSave: onSave(context, client),
  onClear: onClear(context, client),
});
