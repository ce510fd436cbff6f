import { isTarnAccount } from '~/api/guards/accountGuards';
import type { TarnAccount } from '~/api/types/accounts';
import {
  type DashboardAccountDescriptor,
  DashboardAccountDescriptorType,
  type LocalCustomerSettings,
} from '~/api/types/customerSettings';
import type { TinkAccount } from '~/api/types/tink';

export type DashboardAccount = TarnAccount | TinkAccount;

type Choices = LocalCustomerSettings['dashboardAccountsList'];

/** In any order. */
export const equalAccountHoldersIds = (ids: readonly string[], otherIds: readonly string[]) =>
  ids.length === otherIds.length && ids.every((id) => otherIds.includes(id));

/** What the customer chose for exactly these account holders. */
export const findDashboardAccounts = (choices: Choices, accountHolderIds: readonly string[]) =>
  choices.find((choice) => equalAccountHoldersIds(choice.accountHolderIds, accountHolderIds))
    ?.dashboardAccounts;

export const replaceDashboardAccounts = (
  choices: Choices,
  accountHolderIds: readonly string[],
  dashboardAccounts: readonly DashboardAccountDescriptor[],
): Choices => [
  ...choices.filter((choice) => !equalAccountHoldersIds(choice.accountHolderIds, accountHolderIds)),
  { accountHolderIds, dashboardAccounts },
];

export const describeDashboardAccount = (account: DashboardAccount): DashboardAccountDescriptor =>
  isTarnAccount(account)
    ? { type: DashboardAccountDescriptorType.TARN, id: account.accountCombinedKey }
    : { type: DashboardAccountDescriptorType.PSD2, id: account.id };

/** Leaves out what is not among the accounts. */
export const resolveDashboardAccounts = (
  dashboardAccounts: readonly DashboardAccountDescriptor[],
  accounts: readonly DashboardAccount[],
) =>
  dashboardAccounts.flatMap(
    ({ id }) => accounts.find((account) => describeDashboardAccount(account).id === id) ?? [],
  );

/** What the customer chose at other banks, as far as it is not among the accounts. */
export const getUnreachableAccounts = (
  dashboardAccounts: readonly DashboardAccountDescriptor[],
  accounts: readonly DashboardAccount[],
) =>
  dashboardAccounts.filter(
    (descriptor) =>
      descriptor.type === DashboardAccountDescriptorType.PSD2 &&
      resolveDashboardAccounts([descriptor], accounts).length === 0,
  );

/** A changed choice, in which those that can't be read at the moment keep their places. */
export const keepUnreachableAccounts = (
  choice: readonly DashboardAccountDescriptor[],
  unreachable: readonly DashboardAccountDescriptor[],
  changed: readonly DashboardAccountDescriptor[],
) => {
  const others = [...changed];
  const kept = choice.flatMap((descriptor) =>
    unreachable.includes(descriptor) ? descriptor : others.splice(0, 1),
  );
  return [...kept, ...others];
};

/** For customers who haven't chosen yet. */
export const getDefaultDashboardAccounts = (
  accounts: readonly TarnAccount[],
  numberOfSlots: number,
) => {
  const favourites = accounts.filter(({ favoriteMark }) => favoriteMark);
  return (favourites.length > 0 ? favourites : accounts).slice(0, numberOfSlots);
};
