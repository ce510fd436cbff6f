import { RecurringTransferFrequency } from '~/api/types/enums';
import { createAccountNumber } from '~/mocks/customer/bankNumbers';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { keep } from '~/mocks/customer/keep';
import { startAgreement } from '~/mocks/customer/paymentAgreements';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

const OTHER_BANK = '4202';

const toAccount = (clearingNumber: string, serial: number) => ({
  clearingNumber,
  accountNumber: createAccountNumber('NO', clearingNumber, serial),
});

/** Bills that the customer still pays from an account at another bank. */
const getAgreementsElsewhere = keep(() =>
  ['Kystringen Bompenger', 'Avisa Morgenlys', 'Nabovakt Alarm'].map((creditorName, index) => ({
    id: `elsewhere-${index + 1}`,
    kid: String(40_718_263_430_000 + 1009 * index),
    ownText: creditorName,
    creditorName,
    creditor: toAccount('9710', 307_118 + 1009 * index),
    bankRegistrationNumber: OTHER_BANK,
    debitor: toAccount(OTHER_BANK, 118_204),
  })),
);

export const listForeignAvtaleGiro: MakeReply = () =>
  replyFromRequest(() => ({ foreignAvtaleGiroAgreements: getAgreementsElsewhere() }));

export const grantAccessToForeignAvtaleGiro: MakeReply = () =>
  replyFromRequest(() => signingBundleOperationStub());

type MoveRequest = {
  readonly avtaleGiroAgreementsToMove: readonly { readonly avtaleGiroAgreementId: string }[];
};

/** From now on these bills are paid from an account of this bank. */
export const moveForeignAvtaleGiro: MakeReply = () =>
  replyFromRequest(({ avtaleGiroAgreementsToMove }: MoveRequest) => ({
    results: avtaleGiroAgreementsToMove.map(({ avtaleGiroAgreementId }) => {
      const elsewhere = getAgreementsElsewhere();
      const index = elsewhere.findIndex(({ id }) => id === avtaleGiroAgreementId);
      const [moved] = index < 0 ? [] : elsewhere.splice(index, 1);
      if (moved) {
        startAgreement({
          accountCombinedKey: DemoAccount.BILLS,
          text: moved.creditorName,
          amount: 349,
          way: { kind: 'bill', creditor: moved.creditorName },
          frequency: RecurringTransferFrequency.EVERY_MONTH,
          customerNumber: moved.kid,
          creditorNumber: moved.creditor.accountNumber,
        });
      }
      return { avtaleGiroAgreementId, isSuccessful: moved !== undefined };
    }),
  }));
