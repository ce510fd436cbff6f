/** The lender's own colours, whatever the bank's. */
const colorPairs = {
  red: { backgroundColor: '#F8D7D8', textColor: '#9D0911' },
  green: { backgroundColor: '#DFF1EA', textColor: '#0A603C' },
  yellow: { backgroundColor: '#FFEED4', textColor: '#916526' },
} as const;

export type TKStatusColor = keyof typeof colorPairs;

export const getTKColorPair = (status: TKStatusColor) => colorPairs[status];
