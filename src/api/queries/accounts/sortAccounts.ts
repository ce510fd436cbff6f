import { canBeCompared } from '~/api/guards/plainValueGuards';
import { getAttributeFromDotNotation } from '~/base/helpers/getAttributeFromDotNotation';

type SortableAccount = { readonly accountName: string; readonly sortingKey?: number };

const toComparable = (value: unknown) => (typeof value === 'string' ? value.toLowerCase() : value);

const compareValues = (a: unknown, b: unknown) => {
  if (!canBeCompared(a) || !canBeCompared(b) || a === b) {
    return 0;
  }
  return a > b ? 1 : -1;
};

/**
 * The order of every account list: accounts that can have no position first (those of other banks),
 * then by the customer's position, and last those that the customer has given none (0).
 */
export const sortAccounts = <Account extends SortableAccount>(
  accounts: readonly Account[],
  path = 'sortingKey',
): Account[] =>
  [...accounts].sort((first, second) => {
    if (path === 'sortingKey' && (first.sortingKey === 0) !== (second.sortingKey === 0)) {
      return first.sortingKey === 0 ? 1 : -1;
    }
    const a = toComparable(getAttributeFromDotNotation(first, path));
    const b = toComparable(getAttributeFromDotNotation(second, path));
    if (!a || !b) {
      return Number(Boolean(a)) - Number(Boolean(b));
    }
    return a === b ? compareValues(first.accountName, second.accountName) : compareValues(a, b);
  });
