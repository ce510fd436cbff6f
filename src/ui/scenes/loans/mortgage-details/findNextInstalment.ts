import { getDateInstance } from '~/base/helpers/dates';

/** The first one that ends after now; of several that end together, the first in the list. */
export const findNextInstalment = <Instalment>(
  instalments: readonly Instalment[],
  getEnd: (instalment: Instalment) => string | undefined,
): Instalment | undefined => {
  const now = Date.now();
  const [next] = instalments
    .map((instalment) => ({ instalment, end: getDateInstance(getEnd(instalment) ?? '').getTime() }))
    .filter(({ end }) => end > now)
    .sort((first, second) => first.end - second.end);
  return next?.instalment;
};
