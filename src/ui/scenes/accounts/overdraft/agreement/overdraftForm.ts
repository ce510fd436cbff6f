import type { SweepAgreement, TarnAccount } from '~/api/types/accounts';

export type OverdraftForm = {
  protectedAccount?: TarnAccount;
  /** The bank draws on the first one first. */
  coverageAccounts: readonly TarnAccount[];
};

export type OverdraftAgreementChoice = {
  /** The agreement to change; without it, a new one is made. */
  sweepAgreement?: SweepAgreement;
  preselectedProtectedAccount?: string;
};

const findAccount = (accounts: readonly TarnAccount[], key: string | undefined) =>
  accounts.find(({ accountCombinedKey }) => accountCombinedKey === key);

/** An agreement is filled in once its protected account is among the customer's accounts. */
export const getInitialValues = (
  accounts: readonly TarnAccount[],
  { sweepAgreement, preselectedProtectedAccount }: OverdraftAgreementChoice,
): OverdraftForm => {
  const protectedAccount = findAccount(
    accounts,
    sweepAgreement?.protectedAccount.account ?? preselectedProtectedAccount,
  );
  const coverageAccounts = protectedAccount ? (sweepAgreement?.coverageAccounts ?? []) : [];
  return {
    protectedAccount,
    coverageAccounts: coverageAccounts.flatMap(
      ({ account }) => findAccount(accounts, account) ?? [],
    ),
  };
};

export const getAccountKeys = (accounts: readonly TarnAccount[]) =>
  accounts.map(({ accountCombinedKey }) => accountCombinedKey);

/** Accounts that come again with another balance don't start the form anew. */
export const haveSameAccounts = (first?: Partial<OverdraftForm>, second?: Partial<OverdraftForm>) =>
  first?.protectedAccount?.accountCombinedKey === second?.protectedAccount?.accountCombinedKey &&
  getAccountKeys(first?.coverageAccounts ?? []).join() ===
    getAccountKeys(second?.coverageAccounts ?? []).join();
