import type { SecurityDetails } from '~/api/types/securities';

export const getGreatestQuantity = (levels: SecurityDetails['prices'] = []) =>
  Math.max(
    0,
    ...levels
      .flatMap(({ bid, ask }) => [bid, ask])
      .map((side) => side?.quantity?.decimalValue ?? 0),
  );

/** The length of a level's bar; the smallest can still be seen. */
export const getBarPercentage = (quantity: number, greatest: number) =>
  Math.min(100, Math.max(1, (quantity / (greatest || 1)) * 100));
