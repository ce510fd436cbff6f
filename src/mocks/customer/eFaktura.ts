import {
  type EinvoiceCreditor,
  EinvoiceCreditorStatus,
  type EinvoiceReceiver,
} from '~/api/types/eInvoices';
import { assertExists } from '~/base/assertExists';
import {
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENTS,
} from '~/mocks/stubs/agreements/mockAgreements';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';

/** How it stands with e-invoices in one agreement; without a receiver nobody has signed up. */
export type DemoEFaktura = {
  receiver?: EinvoiceReceiver;
  creditors: readonly EinvoiceCreditor[];
};

const createCreditors = (): readonly EinvoiceCreditor[] => {
  const { electricity, phone, insurance, gym } = getDemoCustomer().creditors;
  return [electricity, phone, insurance, gym].map((name, index) => ({
    identifier: `creditor-${index + 1}`,
    name,
    status: name === gym ? EinvoiceCreditorStatus.BLOCKED : EinvoiceCreditorStatus.UNBLOCKED,
  }));
};

const createReceiver = (): EinvoiceReceiver => {
  const { email, mobileNumber } = getDemoCustomer();
  return {
    isAutomaticEInvoiceActive: true,
    emailAddress: email,
    phone: mobileNumber.number,
    notification: { isEmailOnDelivery: true, isSmsOnDelivery: false, isSmsOnDueDate: false },
  };
};

/** The customer's own agreement has had them for long; the others can be signed up. */
const getAgreements = keep(
  () =>
    new Map<string, DemoEFaktura>(
      MOCK_AGREEMENTS.map((key) => [
        key,
        key === MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A
          ? { receiver: createReceiver(), creditors: createCreditors() }
          : { creditors: [] },
      ]),
    ),
);

export const getEFaktura = (agreementCombinedKey: string) =>
  assertExists(getAgreements().get(agreementCombinedKey), 'Expected an agreement of the demo');
