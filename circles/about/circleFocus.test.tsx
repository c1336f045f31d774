/*
 * Runs the topic editor and the topic list together against one piece of state, the way a form
 * would use them. The test opens the editor, goes past the limit, saves, and then reads the list's
 * text.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Button } from 'react-native';
import { FieldSelectRouteMap } from '@/common/fields';
import type { CircleTopicFocus } from '@/graphql/schemaTypes.generated';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { openComponent } from '@/testing';
import { CircleFocusList } from './CircleFocusList';
import { useCircleFocusRoute } from './useCircleFocusRoute';

function Form() {
  // Two topics are set from the start, so one more reaches the limit of three.
  const [topics, setTopics] = useState<CircleTopicFocus[]>(['SLEEP', 'KETO']);
  const open = useCircleFocusRoute({ value: topics, onSave: setTopics, onClear: () => setTopics([]) });
  return (
    <>
      <Button title="Change" onPress={open} />
      <CircleFocusList circleFocuses={topics} />
    </>
  );
}

test('a circle has up to three topics, in the order in which they were chosen', async () => {
  await openComponent(<Form />, { routeMaps: [FieldSelectRouteMap] });
  fireEvent.click(screen.getByText('Change'));
  const options = await screen.findAllByRole('checkbox');
  expect([options.length, options[0]?.textContent, options.at(-1)?.textContent]).toEqual([
    16,
    'General Fasting',
    'Scientific Research',
  ]);
  // OMAD becomes the third topic and is accepted; Cancer would be the fourth, so it only brings up
  // the dialog.
  fireEvent.click(screen.getByText('OMAD'));
  fireEvent.click(screen.getByText('Cancer'));
  expect(shownDialogs.map(({ title }) => title)).toEqual([expect.stringMatching(/^3 topics is the maximum/)]);
  fireEvent.click(screen.getByLabelText('Save Circle Focus'));
  // Saving closes the editor asynchronously, so the test waits until its checkboxes are gone. OMAD
  // comes last in the text although the editor offers it before Sleep and Keto.
  await waitFor(() => expect(screen.queryAllByRole('checkbox')).toEqual([]));
  expect(document.body.textContent).toContain('SleepKetoOMAD');
});
