/*
 * Tests where the guide's "Done" button leads, depending on the screen below the guide.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { requireConsentRouteName } from '@/auth/routes';
import { emptyScreens, navigation, openComponent } from '@/testing';
import { OnboardingGuideRouteMap } from '../routeMaps';
import { onboardingGuideRouteName, surveyRouteName } from '../routes';

// A survey is dropped along with the guide, but a consent screen stays open.
test.each([
  [surveyRouteName, ['app']],
  [requireConsentRouteName, ['app', requireConsentRouteName]],
])('"Done" on a guide pushed over "%s" leaves the stack %j', async (below, left) => {
  await openComponent(null, { routeMaps: [OnboardingGuideRouteMap, emptyScreens(below)] });
  act(() => navigation.reset({ routes: ['app', below, onboardingGuideRouteName].map((name) => ({ name })) }));
  // The button is found by its accessibility label, which differs from the visible "Done".
  fireEvent.click(await screen.findByRole('button', { name: 'Dismiss Guide' }));
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
});
