/** Whether money goes to a custody account, or comes back from it. */
export const directions = {
  deposit: {
    accountField: 'fromAccount',
    amountField: 'amountDeposit',
    accountState: 'debit',
    typeLabel: 'detailTransferTypeDeposit',
    accountLabel: 'detailFromAccount',
  },
  withdrawal: {
    accountField: 'toAccount',
    amountField: 'amountWithdrawal',
    accountState: 'credit',
    typeLabel: 'detailTransferTypeWithdrawal',
    accountLabel: 'detailToAccount',
  },
} as const;

export type Direction = keyof typeof directions;
