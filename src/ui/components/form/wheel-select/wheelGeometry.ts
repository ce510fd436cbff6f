/** The front of the wheel, where the chosen option stands. */
export const START_ANGLE_OFFSET = Math.PI / 2;
export const FOCAL_LENGTH = 900;

/** Where a slot at this angle stands on the half circle that is seen from the front. */
export const transformHalfCircle = (angle: number, radius: number) => {
  'worklet';
  const depth = Math.sin(angle) * radius - radius;
  const baseFaceAngle = angle - Math.PI / 2;
  if (angle >= 0 && angle <= Math.PI) {
    return { x: Math.cos(angle) * radius, z: depth, faceAngle: -baseFaceAngle };
  }
  // Behind the wheel, where nothing is seen, slots go on along a mirrored quarter and rest.
  const side = angle < 0 ? 2 : -2;
  if (angle < -Math.PI / 2 || angle >= 1.5 * Math.PI) {
    return { x: side * radius, z: -2 * radius, faceAngle: 0 };
  }
  return {
    x: (side + Math.cos(angle + Math.PI)) * radius,
    z: depth,
    faceAngle: baseFaceAngle + Math.PI,
  };
};

/** How visible something is that belongs to one option only; 0 is the middle, 1 the next slot. */
export const getCursorOpacity = (slotsFromMiddle: number) => {
  'worklet';
  return Math.max(0, 1 - 2 * Math.abs(slotsFromMiddle));
};

export const getWheelMeasures = (width: number, itemWidth: number) => {
  const radius = width / 2;
  const angleDistribution = 2 * Math.atan(itemWidth / 2 / radius);
  return {
    radius,
    /** What one slot takes of the wheel. */
    angleDistribution,
    paddingHorizontal: (width - itemWidth) / 2,
    /** How many tick marks go on beyond each end. */
    seperatorIndexOffset: Math.floor(Math.PI / angleDistribution),
  };
};
