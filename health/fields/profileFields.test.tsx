/*
 * Tests the fields of the health profile through the user interface, against a simulated cloud. A
 * press on a field opens its dialog, the dialog's choice goes out as a mutation, and the tests
 * then compare the subtitle on the screen with the data in the cloud. The helpers find a field by
 * its title and wait for its dialog to close, so steps can follow each other without overlapping.
 * Each test opens its own cloud, and some make its requests fail, lose its responses or change its
 * data behind the app's back.
 */
import { useApolloClient } from '@apollo/client/react';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { mayaId } from '@/cloud/seeds/people';
import { FieldBase, type FieldContext, FieldSelectRouteMap, fieldModalRoute } from '@/common/fields';
import { useScreenNavigation } from '@/common/navigation';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { getAuthUserId } from '@/core/store';
import { FHIR_RACE_SYSTEM } from '@/graphql/coding';
import { getMostRecentObservation, getRaceFromPatient, ovraData } from '@/graphql/profile';
import type { ExtensionIn } from '@/graphql/schemaTypes.generated';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openComponent, passTapGuard } from '@/testing';
import {
  createDiagnosedConditionsFieldData,
  createDietaryPatternFieldData,
  createExercisePatternFieldData,
  createFamilyConditionsFieldData,
  createOccupationFieldData,
  createPrimaryHealthConcernFieldData,
  gender,
  race,
} from '..';

/** The user's own profile, as a screen would show it. */
function Profile() {
  const client = useApolloClient();
  const navigation = useScreenNavigation();
  const { data } = ovraData.useQuery(getAuthUserId());
  const patient = data?.user?.patient;
  // Nothing is shown until the patient is loaded, which is why the helpers wait for their
  // elements.
  if (!patient) return null;
  const context: FieldContext = {
    patientId: patient.id,
    extension: patient.extension,
    address: patient.address,
    fieldOptions: {
      countries: null,
      tobacco: data.tobaccoOptions,
      race: data.raceOptions,
      education: data.educationOptions,
      exercisePattern: data.exercisePatternOptions,
      occupation: data.occupationOptions,
      stress: data.stressOptions,
      familyConditions: data.familyConditionsOptions,
      diagnosedConditions: data.diagnosedConditionsOptions,
      dietaryPattern: data.dietaryPatternOptions,
      primaryHealthConcern: data.primaryHealthConcernOptions,
      wellnessProfessional: data.wellnessProfessionalOptions,
    },
  };
  const latest = getMostRecentObservation;
  // Gender and race are read from the patient, the other answers from observations.
  return [
    gender.createGenderFieldData(patient.gender, context, client),
    race.createRaceFieldData(getRaceFromPatient(patient), context, client),
    createExercisePatternFieldData(latest(patient.exercisePattern?.edges), context, client),
    createDietaryPatternFieldData(latest(patient.dietaryPattern?.edges), context, client),
    createPrimaryHealthConcernFieldData(latest(patient.primaryHealthConcern?.edges), context, client),
    createOccupationFieldData(latest(patient.occupation?.edges), context, client),
    createDiagnosedConditionsFieldData(latest(patient.diagnosedConditions?.edges), context, client),
    createFamilyConditionsFieldData(latest(patient.familyConditions?.edges), context, client),
  ].map((field) => (
    <FieldBase key={field.id} field={field} onPress={() => navigation.push(...fieldModalRoute({ field }))} />
  ));
}

/**
 * The route map lets a press on a field open its select dialog in the test.
 */
const open = (cloud: AppCloud) => openComponent(<Profile />, { cloud, routeMaps: [FieldSelectRouteMap] });

/**
 * The label starts with Add or Update, and the pattern accepts both, so one helper serves first
 * answers and later changes. The Save button shows that the dialog is open before any choice is
 * pressed.
 */
async function edit(title: string, ...presses: string[]) {
  passTapGuard();
  fireEvent.click(await screen.findByLabelText(new RegExp(`^(Add|Update) ${title}$`)));
  await screen.findByLabelText(`Save ${title}`);
  for (const text of presses) fireEvent.click(await screen.findByText(text));
}

const closed = (title: string) => waitFor(() => expect(screen.queryByLabelText(`Save ${title}`)).toBeNull());

/**
 * Each choice is a press and not a final state. In a field with several answers, a press on a
 * chosen option takes it away, so pass only the options that have to change.
 */
async function choose(title: string, ...choices: string[]) {
  await edit(title, ...choices);
  fireEvent.click(screen.getByLabelText(`Save ${title}`));
  await closed(title);
}

/**
 * Delete closes the dialog by itself, so no press on Save follows.
 */
async function clear(title: string) {
  await edit(title, 'Delete');
  await closed(title);
}

/**
 * Pass undefined to expect no subtitle at all: the query then finds no element, and the optional
 * chain gives undefined.
 */
const shows = (title: string, text: string | undefined) =>
  waitFor(() => expect(screen.queryByTestId(`${title}-action-cell-subtitle`)?.textContent).toBe(text));

const patientId = `${mayaId}-${CONSUMER_ACCOUNT_ID}`;
/**
 * Gender and race aren't observations, so this list stays empty for them.
 */
const storedAnswers = (cloud: AppCloud) => cloud.data.observations.where({ patientId });

// Of the answers to a coded question, the first has one equivalent coding, the second two and the third none.
test.each([
  ['Biological Sex', 0, ['Female (XX)', 'Male (XY)', 'Other']],
  ['Race', 0, ['Asian', 'Black', 'Native American']],
  ['Exercise Pattern', 1, ['Never', 'Occasionally', 'Weekly']],
  ['Dietary Pattern', 1, ['Vegan', 'Vegetarian', 'Mostly Plants']],
  ['Primary Health Concern', 1, ['Losing Weight', 'Healthy Aging', 'Increasing Fitness']],
  [
    'Occupation',
    1,
    [
      'Architecture or Engineering',
      'Arts, Design, Entertainment, Sports, or Media',
      'Building, Grounds Cleaning, or maintenance',
    ],
  ],
])('%s is answered, changed and cleared', async (title, observations, answers) => {
  // This seed starts without answers, so the first choice creates one and the next two change it.
  const cloud = await openCloud({ seed: 'newUser' });
  await open(cloud);
  for (const answer of answers) {
    await choose(title, answer);
    await shows(title, answer);
  }
  // Three choices in a row leave one observation at most, because a change keeps the id of the
  // stored answer.
  expect(storedAnswers(cloud)).toHaveLength(observations);
  await clear(title);
  await shows(title, undefined);
  expect(storedAnswers(cloud)).toHaveLength(0);
  expect(shownDialogs).toEqual([]);
});

test.each(['Diagnosed Conditions', 'Family Conditions'])('%s have several answers, or none of them', async (title) => {
  const cloud = await openCloud({ seed: 'newUser' });
  await open(cloud);
  await choose(title, 'Heart Disease', 'Type 2 Diabetes', 'Hypertension');
  // The text follows the order of the options, not the order of the presses.
  await shows(title, 'Type 2 Diabetes, Hypertension, Heart Disease');
  // Both were chosen before, so these presses remove them and only Heart Disease is left.
  await choose(title, 'Hypertension', 'Type 2 Diabetes');
  await shows(title, 'Heart Disease');
  // The two empty components added below are unknown to the screen. Saving "None" has to load the
  // answer again to find them.
  const [answer] = storedAnswers(cloud);
  // From another device.
  if (answer) cloud.data.observations.put({ ...answer, component: [...(answer.component ?? []), {}, {}] });
  await choose(title, 'None');
  await shows(title, 'None');
  // Matching an array also checks its length, so exactly one component may be left.
  expect(storedAnswers(cloud)).toMatchObject([{ component: [{}] }]);
  await choose(title, 'Heart Disease');
  await shows(title, 'Heart Disease');
  // Makes the loading before "None" fail once. The save still has to go through, with the
  // components that the screen knows.
  cloud.mode('500', { match: 'ProfileAnswers', times: 1 });
  await choose(title, 'None');
  await shows(title, 'None');
  await clear(title);
  await shows(title, undefined);
  expect(shownDialogs).toEqual([]);
});

test("the race leaves the patient's other extensions as they are", async () => {
  const cloud = await openCloud();
  // Two extensions that have nothing to do with race, to be placed on either side of it.
  const others = ['first', 'last'].map(
    (name): ExtensionIn => ({
      url: `https://example.org/${name}`,
      valueCodeableConcept: { coding: [{ system: 'example', code: name, display: name }] },
    }),
  );
  const extensionsOf = () => cloud.data.patients.get(patientId)?.extension;
  const patient = cloud.data.patients.get(patientId);
  // Inserting at index 1 gives first, the patient's own extensions, last. A race that was moved to
  // either end would then be noticed.
  if (patient) cloud.data.patients.put({ ...patient, extension: others.toSpliced(1, 0, ...(patient.extension ?? [])) });
  await open(cloud);
  // Waits until the screen has loaded the patient, so that the extension added next is missing
  // from the app's cache.
  await shows('Race', 'Asian');
  // From another device.
  const added = { ...others[0], url: 'https://example.org/added' };
  const stored = cloud.data.patients.get(patientId);
  if (stored) cloud.data.patients.put({ ...stored, extension: [...(stored.extension ?? []), added] });
  await choose('Race', 'White');
  await shows('Race', 'White');
  // The new race takes the place of the old one, and the extension that the screen never loaded is
  // still there.
  expect(extensionsOf()).toMatchObject([others[0], { url: FHIR_RACE_SYSTEM }, others[1], added]);
  await clear('Race');
  await shows('Race', undefined);
  expect(extensionsOf()).toEqual([...others, added]);
});

test.each([
  ['Biological Sex', 'Female (XX)', 'Other', 'UpdatePatientGenderMutation'],
  ['Race', 'Asian', 'White', 'UpdateExtensionMutation'],
  ['Exercise Pattern', 'Multiple times per week', 'Never', 'UpdateCodeableObservationMutation'],
])('a failed change of %s is shown, and the old answer stays', async (title, before, after, match) => {
  // The default seed has answers already, so there is an old one to return to.
  const cloud = await openCloud();
  await open(cloud);
  await shows(title, before);
  cloud.mode('500', { match });
  await choose(title, after);
  // Exactly one dialog is expected, so a failure that is reported twice fails the test.
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Sorry about that!' }]));
  // Checked after the dialog, when a value that was shown optimistically must have been taken
  // back.
  await shows(title, before);
});

// The last column is the text after the second choice. Diagnosed Conditions takes several answers,
// so the second joins the first, while in the other fields it replaces it.
test.each([
  ['Occupation', 'Student', 'Military', 'Military'],
  ['Diagnosed Conditions', 'Asthma', 'COPD', 'COPD, Asthma'],
  ['Biological Sex', 'Other', 'Male (XY)', 'Male (XY)'],
  ['Race', 'White', 'Asian', 'Asian'],
])('%s is stored once, changed and cleared although the responses are lost', async (title, first, second, both) => {
  const cloud = await openCloud({ seed: 'newUser' });
  await open(cloud);
  // The cloud carries out the mutations but the app gets no response, so it has to find out by
  // itself that they worked.
  cloud.mode('lost', { match: /Mutation/ });
  await choose(title, first);
  await shows(title, first);
  await choose(title, second);
  await shows(title, both);
  // A mutation that was simply sent again would leave two observations here. Gender and race have
  // none.
  expect(storedAnswers(cloud).length).toBeLessThan(2);
  await clear(title);
  await shows(title, undefined);
  expect(storedAnswers(cloud)).toEqual([]);
  expect(shownDialogs).toEqual([]);
  // The screen's own request.
  expect(cloud.requests('OvraData')).toHaveLength(1);
});

test('an answer that is gone from the server can be cleared', async () => {
  const cloud = await openCloud();
  await open(cloud);
  await shows('Occupation', 'Education, Training, or Library');
  // Removes the answers only in the cloud, so the screen still shows one and tries to delete it.
  for (const { id } of storedAnswers(cloud)) cloud.data.observations.remove(id);
  await clear('Occupation');
  await shows('Occupation', undefined);
  expect(shownDialogs).toEqual([]);
});
