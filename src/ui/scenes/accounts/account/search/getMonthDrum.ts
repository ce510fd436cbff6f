import type { WheelShape } from '~/ui/components/form/wheel-select/wheelGeometry';

/** A drum that has room for twenty months, of which the front half can be seen. */
export const getMonthDrum = (width: number): WheelShape => {
  const radius = 0.43 * width;
  return {
    radius,
    angleDistribution: Math.PI / 10,
    focalLength: 650,
    fadeDepth: radius,
    isFlat: true,
    seperatorIndexOffset: 10,
  };
};
