/*
 * Checks the crop region and final size that `planCrop` computes, with and without a requested
 * size.
 */
import { planCrop } from './pickedFile';

const size = (width: number, height: number) => ({ width, height });

// For the panorama the factor is min(900/1620, 100/1080), so the region is 150 by 100 and starts
// at (900 - 150) / 2 = 375. The huge image is halved, because 4320/8640 is the smallest factor.
test.each([
  [
    'a portrait loses its top and bottom',
    size(3000, 4000),
    { size: size(1620, 1080) },
    [0, 1000, 3000, 2000],
    size(1620, 1080),
  ],
  ['a panorama loses its sides', size(900, 100), { size: size(1620, 1080) }, [375, 0, 150, 100], size(1620, 1080)],
  [
    'without a size a small image is unchanged',
    size(801, 600),
    { maxSize: size(6480, 4320) },
    [0, 0, 801, 600],
    size(801, 600),
  ],
  [
    'without a size a huge image shrinks',
    size(6000, 8640),
    { maxSize: size(6480, 4320) },
    [0, 0, 6000, 8640],
    size(3000, 4320),
  ],
])('%s', (_, original, request, [originX, originY, width, height], result) => {
  expect(planCrop(original, request)).toEqual({ region: { originX, originY, width, height }, result });
});
