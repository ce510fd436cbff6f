/** The resistance of a sheet that is dragged the wrong way: a fifth of the finger's travel. */
const RESISTANCE = 0.2;

export const easeActionSheetDrag = (travel: number) => {
  'worklet';
  return travel < 0 ? travel * RESISTANCE : travel;
};

export const easeAlertDrag = (travel: number) => {
  'worklet';
  return travel > 1 ? 1 + (travel - 1) * RESISTANCE : travel;
};
