import { Country } from '~/api/types/Country';
import { ReasonCode } from '~/api/types/enums';
import {
  FilePaymentPermission,
  PaymentFilePaymentStatusCode,
  type PaymentsFileOperation,
  type PaymentsFilePayment,
} from '~/api/types/paymentsFiles';
import { OutboxPaymentStatus } from '~/api/types/signing';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A } from '~/mocks/stubs/agreements/mockAgreements';
import { money } from '~/mocks/stubs/kit/amounts';
import { getAccount } from './accounts';
import { DemoAccount } from './DemoCustomer';
import { type DemoCountry, getDemoCountry } from './demoCountry';
import { foreignSupplier } from './foreignSupplier';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import { addAmounts } from './movements';
import { getReceivers } from './receivers';
import { getClosedAccountText } from './waitingPayments';

export type DemoPaymentFile = PaymentsFileOperation & {
  readonly payments: readonly PaymentsFilePayment[];
};

const statusTexts: Record<DemoCountry, { accepted: string; refused: string }> = {
  [Country.DK]: { accepted: 'Accepteret', refused: 'Afvist' },
  [Country.FO]: { accepted: 'Góðtikin', refused: 'Avvíst' },
  [Country.NO]: { accepted: 'Akseptert', refused: 'Avvist' },
  [Country.SE]: { accepted: 'Accepterad', refused: 'Avvisad' },
};

const createPayments = (): readonly PaymentsFilePayment[] => {
  const { contacts, creditors, currency, texts } = getDemoCustomer();
  const { accountNumber, accountClearingNumber: clearingNumber } = getAccount(DemoAccount.COMPANY);
  const common = {
    paymentDate: `${toDateTimeString(dateUtc().add(3, 'day').valueOf())}T00:00:00Z`,
    debitBankAccountNumber: { accountNumber, clearingNumber },
    status: PaymentFilePaymentStatusCode.ACCP,
    statusDescription: statusTexts[getDemoCountry()].accepted,
  } as const;
  const wages = [...contacts.friends, ...contacts.clients].map((contact, index) => ({
    ...common,
    paymentId: `file-payment-${index + 1}`,
    amount: money(18_250 + 1375 * index, currency),
    creditBankAccountNumber: {
      accountNumber: contact.accountNumber,
      clearingNumber: contact.clearingNumber,
    },
    creditorName: contact.name,
    ownText: `${texts.wages} ${contact.name}`,
  }));
  const insurer = getReceivers().find(({ name }) => name === creditors.insurance);
  return [
    ...wages,
    {
      ...common,
      paymentId: 'file-payment-insurance',
      amount: money(1240, currency),
      creditGiroNumber: insurer?.giroPayment?.giroData.giroNumber,
      creditorName: creditors.insurance,
    },
    {
      ...common,
      paymentId: 'file-payment-refused',
      amount: money(940, currency),
      creditIbanAccountNumber: foreignSupplier.accountNumber,
      creditorName: foreignSupplier.name,
      status: PaymentFilePaymentStatusCode.RJCT,
      statusDescription: statusTexts[getDemoCountry()].refused,
      reasonCode: ReasonCode.AC04,
      reasonCodeAdditionalInfo: getClosedAccountText(),
    },
  ];
};

const createPaymentFiles = (): DemoPaymentFile[] => {
  const payments = createPayments();
  const total = addAmounts(...payments.map(({ amount }) => amount.amount?.decimalValue ?? 0));
  return [
    {
      operationId: 'file-1',
      processIdentifier: 'file-1',
      agreement: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
      uri: 'payments-files/file-1',
      fileName: `${getDemoCustomer().texts.wages}.xml`,
      noOfPayments: payments.length,
      createdTimestamp: dateUtc().subtract(1, 'day').toISOString() as `${string}T${string}`,
      currencyTotals: [money(total, getDemoCustomer().currency)],
      permissions: [
        FilePaymentPermission.VIEW,
        FilePaymentPermission.APPROVE,
        FilePaymentPermission.DELETE,
      ],
      status: OutboxPaymentStatus.WAITING_FOR_SIGNING,
      payments,
    },
  ];
};

/** What the customer's company has handed in. */
export const getPaymentFiles = keep(createPaymentFiles);

/** Danish banks list them apart. At the others they wait in the outbox. */
export const areFilesInOutbox = () => getDemoCountry() !== Country.DK;

export const findPaymentFile = (processId: string) => {
  const file = getPaymentFiles().find(({ processIdentifier }) => processIdentifier === processId);
  if (!file) {
    throw { statusCode: 404 };
  }
  return file;
};

export const removePaymentFile = (operationId: string) => {
  const files = getPaymentFiles();
  const index = files.findIndex((file) => file.operationId === operationId);
  return index < 0 ? undefined : files.splice(index, 1)[0];
};
