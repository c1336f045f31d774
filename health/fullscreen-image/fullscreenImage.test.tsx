/*
 * Tests the header of the full-screen image through real navigation, and the arithmetic of zooming
 * and panning directly on `followFingers`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { currentRouteName, openScreens } from '@/testing';
import { ZoomableFullscreenImageRouteMap } from '../routeMaps';
import { type ProfileImageParams, zoomableFullscreenImageRoute } from '../routes';
import { followFingers, unzoomed } from './panZoom';

/**
 * `params` comes last, so a test can replace the default image.
 */
const open = (params: ProfileImageParams) =>
  openScreens(
    [ZoomableFullscreenImageRouteMap],
    zoomableFullscreenImageRoute({ source: { uri: 'https://example.org/lake.jpg' }, ...params }),
  );

test('the image is titled with its author, and the close button goes back', async () => {
  await open({ authorName: 'Elena' });
  await screen.findByTestId('fullScreenImage');
  screen.getByText("Elena's Photo");
  fireEvent.click(screen.getByTestId('header-image-close'));
  await waitFor(() => expect(currentRouteName()).toBe('app'));
});

test('`closePressed` replaces going back', async () => {
  const closePressed = jest.fn();
  await open({ closePressed });
  await screen.findByText('A Photo');
  fireEvent.click(screen.getByTestId('header-image-close'));
  expect(closePressed).toHaveBeenCalledTimes(1);
  // The route is unchanged, so the screen did not also close itself.
  expect(currentRouteName()).toBe('user/profile/image');
});

/**
 * Places each finger on the diagonal, so one number serves as both coordinates.
 */
const at = (...positions: number[]) => positions.map((position) => ({ pageX: position, pageY: position }));
const tripled = { scale: 3, x: 30, y: 30 };

// Spreading doubles the span around the same centre, 100. Pinching from 200 to 2 would give a
// scale of 0.03, which is raised to 1. At scale 3 the content is 1200 wide and high, so it
// overhangs the area of 400 by 800 by 400 sideways and 200 vertically, where the long drag stops.
test.each([
  ['spreading two fingers zooms in', unzoomed, at(90, 110), at(80, 120), { scale: 2, x: 0, y: 0 }],
  ['pinching stops at the whole image, centred', tripled, at(0, 200), at(99, 101), unzoomed],
  ['a drag pans', tripled, at(100), at(120), { scale: 3, x: 50, y: 50 }],
  ['a drag stops at the edges', tripled, at(0), at(900), { scale: 3, x: 400, y: 200 }],
  ['lifting a finger moves nothing', tripled, at(0, 200), at(200), tripled],
])('%s', (_, zoom, before, after, expected) => {
  expect(followFingers(zoom, before, after, { width: 400, height: 800 })).toEqual(expected);
});
