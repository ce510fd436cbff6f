import {
  PaymentAgreementAutoGiroStatus,
  PaymentAgreementAvtaleGiroStatus,
  PaymentAgreementPermission,
  PaymentAgreementRecurringTransferStatus,
  PaymentAgreementRepeatingPensionStatus,
  PaymentAgreementStatus,
  PaymentAgreementType,
  RecurringTransferFrequency,
  SigningOperationReceiptItemType,
} from '~/api/types/enums';
import { FuturePaymentPermissions } from '~/api/types/futurePayments';
import type {
  CreateAutoGiroAgreementRequest,
  CreateAvtaleGiroAgreementRequest,
  CreateBsAgreementRequest,
  CreateRecurringTransferRequest,
  DebitorAccount,
  ListPaymentAgreementsRequest,
  ListPaymentAgreementsResponse,
  PaymentAgreement,
  PaymentAgreementKeyPayload,
  PaymentAgreementsDetails,
  RecurringTransferDetails,
  RepeatingPensionDetails,
  UpdateAutoGiroAgreementRequest,
  UpdateAvtaleGiroAgreementRequest,
  UpdateBsAgreementRequest,
  UpdateRecurringTransferRequest,
} from '~/api/types/paymentAgreements';
import { OutboxPaymentStatus, type SigningOperationReceiptItem } from '~/api/types/signing';
import { getAccount } from '~/mocks/customer/accounts';
import {
  createCorporateIdNumber,
  findBankgiroCreditor,
  findBankgiroCreditorByName,
  getCreditorAddress,
} from '~/mocks/customer/bankgiroCreditors';
import { createAccountNumber } from '~/mocks/customer/bankNumbers';
import { getDemoCountry } from '~/mocks/customer/demoCountry';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { getHolderName } from '~/mocks/customer/holders';
import { personalNumbers } from '~/mocks/customer/otherMortgages';
import {
  changeAgreement,
  type DemoAgreement,
  endAgreement,
  findNextPayment,
  getAgreement,
  getAgreements,
} from '~/mocks/customer/paymentAgreements';
import {
  type Proposal,
  proposeAgreement,
  startPendingAgreement,
} from '~/mocks/customer/pendingAgreements';
import { findCreditorName, findPayeeName, findReceiverName } from '~/mocks/customer/receivers';
import { toSeed } from '~/mocks/customer/toSeed';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { toFuturePayment } from './futurePaymentReplies';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';
import { toNamedAccount } from './transactionDetails';

const { VIEW, EDIT, DELETE } = PaymentAgreementPermission;

const price = (value: number) => money(value, getDemoCustomer().currency);

/** Each country collects its regular bills in its own way. */
const getBillType = () => {
  switch (getDemoCountry()) {
    case 'NO':
      return PaymentAgreementType.AVTALE_GIRO;
    case 'SE':
      return PaymentAgreementType.AUTO_GIRO;
    default:
      return PaymentAgreementType.BS_AGREEMENT;
  }
};

export const getCreditorNumber = ({ text, creditorNumber }: DemoAgreement) =>
  creditorNumber ??
  (getDemoCountry() === 'SE' ? findBankgiroCreditorByName(text)?.bgNumber : undefined) ??
  createAccountNumber(getDemoCountry(), '9710', Math.abs(toSeed(text)) % 10_000_000);

export const getCustomerNumber = ({ text, customerNumber }: DemoAgreement) =>
  customerNumber ?? String(Math.abs(toSeed(`${text} customer`)) % 100_000_000).padStart(8, '0');

/** By whatever account number bills are paid to. */
export const findCollectorName = (accountNumber: string) =>
  [...getAgreements().values()].find((agreement) => getCreditorNumber(agreement) === accountNumber)
    ?.text ?? findPayeeName(accountNumber);

/** The bank keeps no more of it. */
const ownTextLength = 20;

/** Between banks, a new agreement or another account takes some days. */
const getBsStatus = ({ unconfirmed }: DemoAgreement) => {
  const { ACTIVE, AGREEMENT_CREATE_IN_PROGRESS, DEBIT_ACCOUNT_CHANGE_IN_PROGRESS } =
    PaymentAgreementStatus;
  if (!unconfirmed) {
    return ACTIVE;
  }
  return unconfirmed === 'agreement'
    ? AGREEMENT_CREATE_IN_PROGRESS
    : DEBIT_ACCOUNT_CHANGE_IN_PROGRESS;
};

const getAutoGiroStatus = ({ unconfirmed }: DemoAgreement) => {
  const { APPROVED, UNDER_INQUIRY, APPROVED_UNDER_INQUIRY } = PaymentAgreementAutoGiroStatus;
  if (!unconfirmed) {
    return APPROVED;
  }
  return unconfirmed === 'agreement' ? UNDER_INQUIRY : APPROVED_UNDER_INQUIRY;
};

const getDebitor = ({ accountCombinedKey }: DemoAgreement): DebitorAccount => {
  const { accountName, accountNumber, clearingNumber } = getAccount(accountCombinedKey);
  return { accountName, bankAccountNumber: { accountNumber, clearingNumber } };
};

const getPayee = ({ way, text }: DemoAgreement): DebitorAccount => {
  const { accountName, ...bankAccountNumber } = toNamedAccount(
    way.kind === 'standingOrder'
      ? way.other
      : { clearingNumber: CLEARING_NUMBER, accountNumber: '', name: text },
  );
  return { accountName, bankAccountNumber };
};

export const describeAgreement = ([key, agreement]: readonly [
  string,
  DemoAgreement,
]): PaymentAgreement => {
  const { accountCombinedKey, text } = agreement;
  const { accountName, bankAccountNumber } = getDebitor(agreement);
  const next = findNextPayment(agreement);
  const common = {
    paymentAgreementCombinedKey: key,
    futurePaymentCombinedKey: next?.key ?? '',
    ...(next && {
      futurePayment: {
        ...toFuturePayment(accountCombinedKey, next),
        permissions: next.way.kind === 'collection' ? [] : [FuturePaymentPermissions.REJECT],
      },
    }),
  };
  const part = {
    agreementCombinedKey: getAccount(accountCombinedKey).agreementCombinedKey,
    permissions: [VIEW, EDIT, DELETE],
    debitor: { accountName, ...bankAccountNumber },
  };
  if (agreement.way.kind === 'standingOrder') {
    const payee = getPayee(agreement);
    const transfer = { ...part, amount: price(agreement.amount), nextPaymentDate: next?.date };
    return agreement.way.isPension
      ? {
          ...common,
          type: PaymentAgreementType.REPEATING_PENSION,
          repeatingPension: {
            ...transfer,
            permissions: [VIEW],
            status: PaymentAgreementRepeatingPensionStatus.ACTIVE,
            creditor: payee.bankAccountNumber,
          },
        }
      : {
          ...common,
          type: PaymentAgreementType.RECURRING_TRANSFER,
          recurringTransfer: {
            ...transfer,
            status: PaymentAgreementRecurringTransferStatus.ACTIVE,
            creditor: { accountName: payee.accountName, ...payee.bankAccountNumber },
            ownText: agreement.ownText ?? '',
          },
        };
  }
  const creditor = { name: text, giroNumber: getCreditorNumber(agreement) };
  switch (getBillType()) {
    case PaymentAgreementType.AVTALE_GIRO:
      return {
        ...common,
        type: PaymentAgreementType.AVTALE_GIRO,
        avtaleGiro: { ...part, creditor, status: PaymentAgreementAvtaleGiroStatus.ACTIVE },
      };
    case PaymentAgreementType.AUTO_GIRO:
      return {
        ...common,
        type: PaymentAgreementType.AUTO_GIRO,
        autoGiro: {
          ...part,
          creditor,
          paymentType: 'Autogiro',
          status: getAutoGiroStatus(agreement),
        },
      };
    default:
      return {
        ...common,
        type: PaymentAgreementType.BS_AGREEMENT,
        bsAgreement: {
          ...part,
          // The Faroese content has no texts for a change.
          permissions: getDemoCountry() === 'FO' ? [VIEW, DELETE] : part.permissions,
          creditor,
          status: getBsStatus(agreement),
          payment: next && { amount: price(agreement.amount), date: next.date },
        },
      };
  }
};

export const listPaymentAgreements: MakeReply = () =>
  replyFromRequest(
    ({ agreements, filter }: ListPaymentAgreementsRequest): ListPaymentAgreementsResponse => ({
      paymentsAgreements: [...getAgreements()]
        .filter(([, { accountCombinedKey }]) =>
          agreements.includes(getAccount(accountCombinedKey).agreementCombinedKey),
        )
        .map(describeAgreement)
        .filter(({ type }) => filter.paymentAgreementTypes.includes(type)),
    }),
  );

const getOwner = ({ accountCombinedKey }: DemoAgreement) =>
  getHolderName(getAccount(accountCombinedKey).agreementCombinedKey);

export const getPaymentAgreementsDetails: MakeReply = () =>
  replyFromRequest(
    ({ paymentAgreementCombinedKey }: PaymentAgreementKeyPayload): PaymentAgreementsDetails => {
      const agreement = getAgreement(paymentAgreementCombinedKey);
      const { accountCombinedKey, text, createdDate } = agreement;
      const debitorAccount = getDebitor(agreement);
      const creditorNumber = getCreditorNumber(agreement);
      const customerNumber = getCustomerNumber(agreement);
      const agreementOwnerName = getOwner(agreement);
      switch (getBillType()) {
        case PaymentAgreementType.AVTALE_GIRO:
          return {
            avtaleGiroAgreementDetails: {
              account: accountCombinedKey,
              debitorAccount,
              creditorName: text,
              owner: agreementOwnerName,
              creditor: { accountNumber: creditorNumber, clearingNumber: '' },
              amountLimit: agreement.amountLimit,
              kid: customerNumber,
              ownText: (agreement.message ?? text).slice(0, ownTextLength),
              notifications: false,
              paymentAppliesFrom: createdDate,
            },
          };
        case PaymentAgreementType.AUTO_GIRO: {
          const creditor = findBankgiroCreditor(creditorNumber);
          return {
            autoGiroAgreementDetails: {
              account: accountCombinedKey,
              id: paymentAgreementCombinedKey,
              creditorName: text,
              creditorGiroNumber: creditorNumber,
              creditorCorporateIdNumber: createCorporateIdNumber(creditorNumber),
              paymentType: 'Autogiro',
              status: getAutoGiroStatus(agreement),
              agreementOwnerName,
              debitorAccount,
              creditorAddress: creditor && getCreditorAddress(creditor),
              creditorPhoneNumber: '0771-40 71 82',
              debitorPaymentNumber: customerNumber,
              debitorSsn: personalNumbers[0],
            },
          };
        }
        default:
          return {
            bsAgreementDetails: {
              pbsCreditorName: text,
              amount: amount(agreement.amount),
              currencyCode: getDemoCustomer().currency,
              pbsAgreementNumber: String(Math.abs(toSeed(paymentAgreementCombinedKey)) % 1_000_000),
              pbsCustomerNumber: customerNumber,
              pbsCreditorIdentification: creditorNumber.slice(-8),
              pbsDebitorGroupNumber: agreement.debitorGroup ?? '00001',
              debitorAccount,
              paymentDate: findNextPayment(agreement)?.date,
              agreementOwnerName,
              agreementDetailsStatus: getBsStatus(agreement),
            },
          };
      }
    },
  );

export const getRecurringTransferDetails: MakeReply = () =>
  replyFromRequest((_, request): RecurringTransferDetails => {
    const agreement = getAgreement(
      readFromUrl(request, 'GET_RECURRING_TRANSFER_DETAILS', '[PAYMENT_AGREEMENT_COMBINED_KEY]'),
    );
    return {
      amount: price(agreement.amount),
      originalAmount: price(agreement.originalAmount),
      debitor: getDebitor(agreement),
      debitorAccountCombinedKey: agreement.accountCombinedKey,
      creditor: getPayee(agreement),
      createdDate: agreement.createdDate,
      nextPaymentDate: findNextPayment(agreement)?.date,
      lastPaymentDate: agreement.lastDate,
      paymentFrequency: agreement.frequency,
      transactionText: agreement.ownText,
      messageToReceiver: agreement.message,
      status: PaymentAgreementRecurringTransferStatus.ACTIVE,
      permissions: [VIEW, EDIT, DELETE],
    };
  });

export const getRepeatingPensionDetails: MakeReply = () =>
  replyFromRequest(
    ({ paymentAgreementCombinedKey }: PaymentAgreementKeyPayload): RepeatingPensionDetails => {
      const agreement = getAgreement(paymentAgreementCombinedKey);
      return {
        actualAmount: price(agreement.amount),
        originalAmount: price(agreement.originalAmount),
        agreementCombinedKey: getAccount(agreement.accountCombinedKey).agreementCombinedKey,
        accountCombinedKey: agreement.accountCombinedKey,
        debitor: getDebitor(agreement),
        receiver: getPayee(agreement).bankAccountNumber,
        transferFrequency: agreement.frequency,
        createdDate: agreement.createdDate,
        nextPaymentDate: findNextPayment(agreement)?.date ?? '',
        lastPaymentDate: agreement.lastDate ?? '',
      };
    },
  );

const signed =
  <Request>(
    makeChange: (request: Request) => void,
    createReceiptItem?: (request: Request) => SigningOperationReceiptItem,
  ): MakeReply =>
  () =>
    replyFromRequest((request: Request) =>
      changeWhenSigned(
        signingBundleOperationStub(),
        () => makeChange(request),
        createReceiptItem?.(request),
      ),
    );

const getCreditorName = (creditorNumber: string) =>
  findCreditorName(creditorNumber) ?? findBankgiroCreditor(creditorNumber)?.name ?? creditorNumber;

const toBill = (
  accountCombinedKey: string,
  creditorNumber: string,
  more: Partial<DemoAgreement>,
): Proposal => {
  const name = more.text ?? getCreditorName(creditorNumber);
  return {
    ...{ accountCombinedKey, creditorNumber, text: name },
    amount: 250 + (Math.abs(toSeed(creditorNumber)) % 500),
    way: { kind: 'bill', creditor: name },
    frequency: RecurringTransferFrequency.EVERY_MONTH,
    ...more,
  };
};

/** Waits in the outbox until the customer signs it. */
const ordered =
  <Request>(
    toProposal: (request: Request) => Parameters<typeof proposeAgreement>,
    createReceiptItem?: (request: Request) => SigningOperationReceiptItem,
  ): MakeReply =>
  () =>
    replyFromRequest((request: Request) => {
      const key = proposeAgreement(...toProposal(request));
      return changeWhenSigned(
        signingBundleOperationStub(),
        () => startPendingAgreement(key),
        createReceiptItem?.(request),
      );
    });

export const createBsAgreement = ordered(
  ({ debitor, creditor, customer, debitorGroup }: CreateBsAgreementRequest) => [
    toBill(debitor, creditor, { customerNumber: customer, debitorGroup }),
  ],
);

export const updateBsAgreement = signed(
  ({ debitor, paymentAgreementID }: UpdateBsAgreementRequest) =>
    changeAgreement(paymentAgreementID, { accountCombinedKey: debitor }),
);

export const createAgreementReceiptItem = (
  accountCombinedKey: string,
  creditorName: string,
  type: SigningOperationReceiptItemType = SigningOperationReceiptItemType.AUTOGIRO,
): SigningOperationReceiptItem => ({
  isSuccess: true,
  type,
  executionResult: {
    status: OutboxPaymentStatus.COMPLETED,
    from: { accountName: getAccount(accountCombinedKey).accountName },
    to: creditorName,
  },
});

export const createAutogiroAgreement = ordered(
  ({ accountCombinedKey, bgNumber, debitorPaymentNumber }: CreateAutoGiroAgreementRequest) => [
    toBill(accountCombinedKey, bgNumber, { customerNumber: debitorPaymentNumber }),
  ],
  ({ accountCombinedKey, bgNumber }) =>
    createAgreementReceiptItem(accountCombinedKey, getCreditorName(bgNumber)),
);

export const updateAutogiroAgreement = signed(
  ({ paymentAgreementCombinedKey, accountCombinedKey }: UpdateAutoGiroAgreementRequest) =>
    changeAgreement(paymentAgreementCombinedKey, { accountCombinedKey }),
  ({ paymentAgreementCombinedKey, accountCombinedKey }) =>
    createAgreementReceiptItem(accountCombinedKey, getAgreement(paymentAgreementCombinedKey).text),
);

export const createAvtalegiroAgreement = ordered(
  ({ debitor, creditor, kid, ownText, amountLimit }: CreateAvtaleGiroAgreementRequest) => [
    toBill(debitor, creditor.accountNumber, {
      text: findCollectorName(creditor.accountNumber),
      customerNumber: kid,
      message: ownText,
      amountLimit: amountLimit || amountLimit === 0 ? Number(amountLimit) : undefined,
    }),
  ],
  ({ debitor, creditor: { accountNumber } }) =>
    createAgreementReceiptItem(
      debitor,
      findCollectorName(accountNumber) ?? getCreditorName(accountNumber),
      SigningOperationReceiptItemType.AVTALEGIRO,
    ),
);

export const updateAvtalegiroAgreement = signed((request: UpdateAvtaleGiroAgreementRequest) =>
  changeAgreement(request.paymentAgreementCombinedKey, {
    accountCombinedKey: request.debitor,
    customerNumber: request.kid,
    message: request.ownText,
    amountLimit: request.amountLimit ?? undefined,
  }),
);

const toTransfer = (request: CreateRecurringTransferRequest) => {
  const { creditor, transactionNoteSender: ownText } = request;
  const { accountNumber } = creditor;
  const name = toNamedAccount({
    ...creditor,
    name: findReceiverName(accountNumber) ?? '',
  }).accountName;
  return {
    accountCombinedKey: request.debitor,
    text: ownText || name || accountNumber,
    ownText,
    amount: request.amount,
    way: {
      kind: 'standingOrder',
      other: { ...creditor, name, addressLines: ['', ''] },
    },
    frequency: request.frequency,
    lastDate: request.lastPaymentDate,
    message: request.transactionNoteReceiver,
  } as const;
};

export const createRecurringTransfer = ordered((request: CreateRecurringTransferRequest) => [
  toTransfer(request),
  request.firstPaymentDate,
]);

export const updateRecurringTransfer = signed((request: UpdateRecurringTransferRequest) =>
  changeAgreement(
    request.paymentAgreementCombinedKey,
    toTransfer(request),
    request.firstPaymentDate,
  ),
);

/** All deletions name the agreement at the end of their path. */
export const deletePaymentAgreement: MakeReply = () =>
  replyFromRequest((_, { url = '' }) => {
    const key = decodeURIComponent(url.split('/').at(-1) ?? '');
    return changeWhenSigned(signingBundleOperationStub(), () => endAgreement(key));
  });
