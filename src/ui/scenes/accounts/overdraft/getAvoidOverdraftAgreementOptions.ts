import type { ReverseSweep } from '~/api/types/accounts';

export const OverdraftAgreementSceneMode = { EDIT: 'Edit', CREATE: 'Create' } as const;
export type OverdraftAgreementSceneMode =
  (typeof OverdraftAgreementSceneMode)[keyof typeof OverdraftAgreementSceneMode];

export const listSweepAgreements = (reverseSweeps: readonly ReverseSweep[] = []) =>
  reverseSweeps.flatMap(({ sweepAgreements }) => sweepAgreements ?? []);

/** All that are protected or protect others, by their combined keys. */
export const getAgreementAccounts = (reverseSweeps?: readonly ReverseSweep[]) => {
  const agreements = listSweepAgreements(reverseSweeps);
  return [
    ...agreements.map(({ protectedAccount }) => protectedAccount),
    ...agreements.flatMap(({ coverageAccounts }) => coverageAccounts ?? []),
  ].map(({ account }) => account);
};

/** What part an account has in the agreements: it may be protected, and protect others. */
export const getAvoidOverdraftAgreementOptions = (
  overdraftAgreements: readonly ReverseSweep[] = [],
  accountCombinedKey?: string,
) => {
  const agreements = listSweepAgreements(overdraftAgreements);
  const activeSweepAgreement = agreements.find(
    ({ protectedAccount }) => protectedAccount.account === accountCombinedKey,
  );
  return {
    overdraftAgreements,
    activeSweepAgreement,
    overdraftAgreementSceneMode: activeSweepAgreement
      ? OverdraftAgreementSceneMode.EDIT
      : OverdraftAgreementSceneMode.CREATE,
    isAccountUsedAsCoverageAccount: agreements
      .flatMap(({ coverageAccounts }) => coverageAccounts ?? [])
      .find(({ account }) => account === accountCombinedKey),
  };
};
