import type { TextArea } from '~/platform/textRecognition/types';

type Size = { readonly width: number; readonly height: number };

const MARGIN = 15;
const HEIGHT = 80;

/** The camera's view is as wide as the screen. */
export const getViewSize = (width: number): Size => ({ width, height: (width * 16) / 9 });

/** Where in the view the customer holds the code line. */
export const getScanWindow = ({ width, height }: Size): TextArea => ({
  left: MARGIN,
  top: height / 2 - HEIGHT / 2,
  width: width - 2 * MARGIN,
  height: HEIGHT,
});

/** The same window in a picture, of which the view shows the middle, filled to its edges. */
export const toPictureArea = (area: TextArea, view: Size, picture: Size): TextArea => {
  const scale = Math.max(view.width / picture.width, view.height / picture.height);
  const toPicture = (position: number, viewLength: number, pictureLength: number) =>
    Math.round((position - viewLength / 2) / scale + pictureLength / 2);
  return {
    left: toPicture(area.left, view.width, picture.width),
    top: toPicture(area.top, view.height, picture.height),
    width: Math.round(area.width / scale),
    height: Math.round(area.height / scale),
  };
};
