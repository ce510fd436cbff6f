export const CAMERA_WAVE_WIDTH = 1000;
export const CAMERA_WAVE_HEIGHT = 226;
/** How far the wave rises under the capture button. */
export const CAMERA_WAVE_TOP = 50;

const FLAT_Y = 113;

/** The wave as an SVG path: its bump stands in the middle, `posY` high and `ridge` wider than round. */
export const getPath = ({ posY, ridge }: { posY: number; ridge: number }) => {
  'worklet';
  const r = ridge / 2;
  const y = FLAT_Y - posY;
  return [
    `M 0 ${FLAT_Y}`,
    `L ${410 - r} ${FLAT_Y}`,
    `C ${456 - r} ${FLAT_Y} ${456 - r} ${y} ${500 - r} ${y}`,
    `L ${500 + r} ${y}`,
    `C ${544 + r} ${y} ${544 + r} ${FLAT_Y} ${590 + r} ${FLAT_Y}`,
    `L ${CAMERA_WAVE_WIDTH} ${FLAT_Y}`,
    `L ${CAMERA_WAVE_WIDTH} ${CAMERA_WAVE_HEIGHT}`,
    `L 0 ${CAMERA_WAVE_HEIGHT}`,
  ].join(' ');
};
