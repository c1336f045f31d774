/** The size in pixels to which a post's image is cropped. */
export const defaultPostWidth = 1620;
export const defaultPostHeight = 1080;

export const postImageDimensions = { width: defaultPostWidth, height: defaultPostHeight };

export const postAspectRatio = defaultPostWidth / defaultPostHeight;
