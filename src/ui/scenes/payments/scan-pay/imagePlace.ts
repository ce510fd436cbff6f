const MARGIN = 20;

/**
 * Where the picture stands while it is approved: above the button for a new one. It is drawn in the
 * camera's height and moves and shrinks from there.
 */
export const getImagePlace = (imageHeight: number) => {
  const newScanHeight = Math.max(imageHeight * 0.1, 100);
  return {
    newScanHeight,
    scale: (imageHeight - newScanHeight - 2 * MARGIN) / imageHeight,
    translateY: -newScanHeight / 2,
  };
};
