import { RecurringTransferFrequency } from '~/api/types/enums';
import { getAccount } from './accounts';
import { DemoAccount } from './DemoCustomer';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import { startAgreement } from './paymentAgreements';

export type Proposal = Parameters<typeof startAgreement>[0];

/** What a creditor has proposed, or the customer has ordered and not signed yet. */
export type PendingAgreement = {
  readonly key: string;
  readonly agreementCombinedKey: string;
  readonly proposal: Proposal;
  readonly firstDate?: string;
};

export const getPendingAgreements = keep((): PendingAgreement[] => {
  const { union } = getDemoCustomer().creditors;
  return [
    {
      key: 'pending-agreement-1',
      agreementCombinedKey: getAccount(DemoAccount.BILLS).agreementCombinedKey,
      proposal: {
        accountCombinedKey: DemoAccount.BILLS,
        text: union,
        amount: 480,
        way: { kind: 'bill', creditor: union },
        frequency: RecurringTransferFrequency.EVERY_MONTH,
      },
    },
  ];
});

/** Gives the key by which it can be started. */
export const proposeAgreement = (proposal: Proposal, firstDate?: string) => {
  const agreements = getPendingAgreements();
  const key = `pending-agreement-${Date.now()}-${agreements.length}`;
  const { agreementCombinedKey } = getAccount(proposal.accountCombinedKey);
  agreements.push({ key, agreementCombinedKey, proposal, firstDate });
  return key;
};

export const takePendingAgreement = (key: string) => {
  const agreements = getPendingAgreements();
  const index = agreements.findIndex((agreement) => agreement.key === key);
  return index < 0 ? undefined : agreements.splice(index, 1)[0];
};

export const startPendingAgreement = (key: string) => {
  const agreement = takePendingAgreement(key);
  if (agreement) {
    startAgreement(agreement.proposal, agreement.firstDate);
  }
};
