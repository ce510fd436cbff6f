import { Country } from '~/api/types/Country';
import type { CurrencyCode } from '~/api/types/CurrencyCode';
import { ExpressPaymentStatus, GiroSystemTypeSE, GiroTypeDK } from '~/api/types/enums';
import type { TransactionDetail } from '~/api/types/transactions';
import { findAccountOfNumber } from '~/mocks/customer/accounts';
import type { Booking } from '~/mocks/customer/bookings';
import { DemoAccount, type DemoContact } from '~/mocks/customer/DemoCustomer';
import { getDemoCountry } from '~/mocks/customer/demoCountry';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { addAmounts, type DatedMovement } from '~/mocks/customer/movements';
import { getCardNumber } from '~/mocks/customer/paymentCards';
import { toAccountCurrency } from '~/mocks/customer/toAccountCurrency';
import { toSeed } from '~/mocks/customer/toSeed';
import { getExchangeRate } from '~/mocks/stubs/currencies/convertCurrencyResponseStub';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';

type Facts = Omit<TransactionDetail, 'commonData'>;

/** The customer's cards give a bonus for it. */
const FUEL = '5541';

const countryNames = { DK: 'Danmark', FO: 'Føroyar', NO: 'Norge', SE: 'Sverige' } as const;

/** A reference is the same whenever the details are opened. */
export const createReference = (key: string, digits: number) =>
  createFakerInstance(toSeed(key)).digits(digits);

/** The customer's own accounts have the names that the customer gives them. */
export const toNamedAccount = ({
  name,
  clearingNumber,
  accountNumber,
}: Omit<DemoContact, 'addressLines'>) => ({
  accountName: findAccountOfNumber({ clearingNumber, accountNumber })?.accountName ?? name,
  clearingNumber,
  accountNumber,
});

const receive = (text: string, from: DemoContact, reference: string): Facts => ({
  optionalData: {
    advisText: text,
    senderNameAndAddress1: toNamedAccount(from).accountName,
    senderNameAndAddress2: from.addressLines[0],
    senderNameAndAddress3: from.addressLines[1],
    sendingAccount: toNamedAccount(from),
    bankArchiveReference: reference,
    paymentReference: reference.slice(-6),
  },
});

const send = (text: string, to: DemoContact, reference: string): Facts => ({
  optionalData: {
    advisText: text,
    receivingAccount: toNamedAccount(to),
    expressPaymentStatus: ExpressPaymentStatus.COMPLETED,
    bankArchiveReference: reference,
  },
});

export const createGiroData = (key: string) => {
  switch (getDemoCountry()) {
    case Country.NO:
      return { giroNumber: `9712${createReference(key, 7)}`, kid: createReference(`${key}k`, 10) };
    case Country.SE:
      return {
        giroNumber: `5${createReference(key, 7)}`,
        giroType: GiroSystemTypeSE.BANKGIRO,
        ocr: createReference(`${key}k`, 10),
      };
    default:
      return {
        giroNumber: `8${createReference(key, 7)}`,
        giroType: GiroTypeDK.type71,
        ocr: createReference(`${key}k`, 15),
      };
  }
};

const describeWay = (
  accountCombinedKey: string,
  { way, key, text, value, date }: DatedMovement,
): Facts => {
  const reference = createReference(key, 10);
  switch (way.kind) {
    case 'card': {
      const { name, city, categoryCode } = way.shop;
      const { abroad } = way;
      return {
        optionalData: abroad
          ? {
              exchangeRate: amount(
                Number(getExchangeRate(abroad.currency, getDemoCustomer().currency).toFixed(2)),
              ),
              currencyMarkUpReference: abroad.markUp,
            }
          : { bonusValue: categoryCode === FUEL ? addAmounts(-value / 100) : undefined },
        cardData: {
          cardNumber: getCardNumber(accountCombinedKey),
          cardProductType: '',
          cardTransactionTime: date,
          terminalId: '',
          merchant: {
            ...{ id: '', categoryCode, name, city },
            country: abroad?.country ?? countryNames[getDemoCountry()],
          },
        },
      };
    }
    case 'income':
      return receive(text, way.from, reference);
    case 'standingOrder':
      return value > 0 ? receive(text, way.other, reference) : send(text, way.other, reference);
    case 'transfer': {
      const { optionalData } = send(text, way.to, reference);
      const { endToEndReference } = way.request ?? {};
      return { optionalData: { ...optionalData, endToEndReference } };
    }
    case 'bill':
      return {
        pbsData: {
          agreementNumber: createReference(way.creditor, 9),
          detailedText: text,
          creditorName: way.creditor,
        },
      };
    case 'slip':
      return {
        giroData: way.giroData ?? createGiroData(key),
        optionalData: { receiverNameAndAddress1: way.creditor },
      };
    case 'abroad': {
      const { recipient, amount: ordered = 1, currencyCode, messageToPayee } = way.transfer;
      const { name: bankName, address: bankAddress = [] } = recipient?.bank ?? {};
      const { value: exchanged } = toAccountCurrency(way.transfer);
      return {
        foreignTransferData: {
          ibanAccountNumber: recipient?.accountNumber,
          bic: recipient?.bank?.bicSwift ?? undefined,
          address: [recipient?.name ?? '', ...(recipient?.address ?? [])],
          bankAddress: bankName ? [bankName, ...bankAddress] : undefined,
          foreignNote: messageToPayee,
          costType: way.transfer.costType,
          settledAmount: money(-ordered, (currencyCode ?? getLocalCurrency()) as CurrencyCode),
          exchangeRateExternal: amount(Number((exchanged / ordered).toFixed(2))),
          feeDeductedAccountCurrency: money(
            addAmounts(value, exchanged),
            getDemoCustomer().currency,
          ),
        },
      };
    }
    default:
      return {};
  }
};

/** Of the company with two owners, both sign. */
const getSigners = (accountCombinedKey: string, { way }: DatedMovement) => {
  const { fullName, partnerName } = getDemoCustomer();
  const sign = (name: string) => ({ name, number: createReference(name, 10) });
  return accountCombinedKey === DemoAccount.SECOND_COMPANY && way.kind === 'transfer'
    ? { creator: sign(fullName), approver: sign(fullName), secondApprover: sign(partnerName) }
    : undefined;
};

/** What the details of a booked transaction tell beside its row. */
export const describeBooking = ({ transaction, movement }: Booking): TransactionDetail => ({
  commonData: {
    ...transaction,
    customizedText: transaction.customizedText ?? '',
    createdDate: movement.date,
  },
  externalReferences: transaction.externalReferences,
  signingInformation: getSigners(transaction.accountCombinedKey, movement),
  ...describeWay(transaction.accountCombinedKey, movement),
});
