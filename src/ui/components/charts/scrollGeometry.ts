type Options = { count: number; frameWidth: number; scrollWidth: number; minTouchDist: number };

/** How wide a long series is drawn, and how far its scroll bar moves. */
export const getScrollGeometry = ({ count, frameWidth, scrollWidth, minTouchDist }: Options) => {
  const segments = Math.max(count - 1, 1);
  // Points spread over the frame as long as a finger can tell them apart.
  const stepDist =
    segments * minTouchDist < frameWidth ? Math.floor(frameWidth / segments) : minTouchDist;
  const canvasWidth = stepDist * segments;
  const showScroll = canvasWidth > frameWidth;
  const canvasFrameRatio = frameWidth / canvasWidth;
  const thumbLength = Math.min(canvasFrameRatio, 1) * scrollWidth;
  const travel = scrollWidth - thumbLength;
  return {
    stepDist,
    canvasWidth,
    showScroll,
    thumbLength,
    frameWidthOutput: showScroll ? frameWidth : canvasWidth,
    scrollDistanceRange: travel > 0 ? travel : 1,
    canvasDistanceRange: Math.max(canvasWidth - frameWidth, 0),
  };
};
