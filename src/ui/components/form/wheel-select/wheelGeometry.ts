/** The front of the wheel, where the chosen option stands. */
const START_ANGLE_OFFSET = Math.PI / 2;

export type WheelShape = {
  radius: number;
  /** What one slot takes of the wheel. */
  angleDistribution: number;
  /** How far away the wheel is seen from. */
  focalLength: number;
  /** Slots that lie deeper can't be seen. */
  fadeDepth: number;
  /** What is far away is drawn smaller, but not nearer to the middle. */
  isFlat?: boolean;
  /** How many tick marks go on beyond each end. */
  seperatorIndexOffset: number;
};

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

/** What a slot looks like so many slots from the middle. */
export const getSlotPlace = (
  slotsFromMiddle: number,
  { radius, angleDistribution, focalLength, fadeDepth, isFlat }: WheelShape,
) => {
  'worklet';
  const { x, z, faceAngle } = transformHalfCircle(
    slotsFromMiddle * angleDistribution + START_ANGLE_OFFSET,
    radius,
  );
  const scale = focalLength / (focalLength - z);
  return { x: isFlat ? x : x * scale, scale, faceAngle, opacity: Math.max(0, 1 + z / fadeDepth) };
};

export const getWheelShape = (width: number, itemWidth: number): WheelShape => {
  const radius = width / 2;
  const angleDistribution = 2 * Math.atan(itemWidth / 2 / radius);
  return {
    radius,
    angleDistribution,
    focalLength: 900,
    fadeDepth: 0.74 * radius,
    seperatorIndexOffset: Math.floor(Math.PI / angleDistribution),
  };
};
