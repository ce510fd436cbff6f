import {
  isGiroTransactionDetail,
  isTarnTransactionDetail,
  isTinkTransactionDetail,
} from '~/api/guards/transactionGuards';
import { Country } from '~/api/types/Country';
import type { Signer } from '~/api/types/signing';
import type { TinkTransactionDetail } from '~/api/types/tink';
import type { TransactionDetail } from '~/api/types/transactions';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import {
  createFormats,
  createRows,
  type DetailFormats,
  type DetailLabels,
  type DetailRow,
  getSenderLines,
  isCompleteAccount,
  withoutEmpty,
} from './detailFormats';
import {
  getForeignTransactionRows,
  isOriginalAmountRepeated,
  isOutgoing,
} from './foreignTransactionRows';

const nameAndNumber = (signer: Signer | undefined) =>
  signer?.name && signer.number && `${signer.name} ${signer.number}`;

const getCardRows = (
  { cardData }: TransactionDetail,
  formats: DetailFormats,
  country: Country,
): DetailRow[] => {
  if (!cardData) {
    return [];
  }
  const { name, city, country: merchantCountry } = cardData.merchant ?? {};
  const merchant = country === Country.FO ? [name, city] : [name, city, merchantCountry];
  return [
    ['cardTransactionTimeText', formats.dayOfMoment(cardData.cardTransactionTime)],
    ['cardNumberText', cardData.cardNumber, true],
    ['merchantText', merchant.filter(Boolean).join(' '), true],
  ];
};

/** Foreign, giro or account: a transaction tells of one counterpart only. */
const getCounterpartRows = (
  details: TransactionDetail,
  labels: DetailLabels,
  i18n: I18n,
): DetailRow[] => {
  const formats = createFormats(i18n);
  if (details.foreignTransferData) {
    return getForeignTransactionRows(details, labels, formats);
  }
  if (isGiroTransactionDetail(details)) {
    const { giroData } = details;
    const isDanish = i18n.country === Country.DK || i18n.country === Country.FO;
    return [
      ['giroNumber', isDanish ? giroData.giroNumber : i18n.formatGiroNumber(giroData), true],
      ['giroType', giroData.giroType],
      ['giroCustomerIdentification', giroData.ocr],
    ];
  }
  const receivingAccount = details.optionalData?.receivingAccount;
  return [
    [
      'accountNumberText',
      isCompleteAccount(receivingAccount) && formats.accountWithName(receivingAccount),
    ],
  ];
};

const getSigningRows = ({ signingInformation }: TransactionDetail): DetailRow[] => [
  ['creator', nameAndNumber(signingInformation?.creator)],
  [
    signingInformation?.secondApprover?.name ? 'approver' : 'singleApprover',
    nameAndNumber(signingInformation?.approver),
  ],
  ['secondApprover', nameAndNumber(signingInformation?.secondApprover)],
];

const getTransactionRows = (
  details: TransactionDetail,
  labels: DetailLabels,
  i18n: I18n,
): DetailRow[] => {
  const formats = createFormats(i18n);
  const { commonData, pbsData, externalReferences, optionalData = {} } = details;
  const { transactionAmount, originalAmount, customizedText, transactionText } = commonData;
  const { sendingAccount, exchangeRate, bonusValue, currencyMarkUpReference } = optionalData;
  const isExchanged =
    originalAmount !== undefined && transactionAmount?.currencyCode !== originalAmount.currencyCode;
  return [
    [isOutgoing(details) ? 'advisTextOutgoing' : 'advisTextIncomming', optionalData.advisText],
    ['transactionDetailsText', customizedText && transactionText],
    [
      'originalAmountText',
      isExchanged && !isOriginalAmountRepeated(details) && formats.amountWithCode(originalAmount),
    ],
    [
      'exchangeRateText',
      isExchanged && exchangeRate?.decimalValue
        ? formats.rate(exchangeRate.decimalValue, exchangeRate.noOfDecimals)
        : '',
    ],
    ['senderNameAndAddressText', getSenderLines(optionalData)],
    ['receiverNameAndAddressText', optionalData.receiverNameAndAddress1],
    [
      'sendingAccountNumberText',
      isCompleteAccount(sendingAccount) && formats.accountWithName(sendingAccount),
    ],
    ...getCardRows(details, formats, i18n.country),
    ...getCounterpartRows(details, labels, i18n),
    [
      'expressPaymentStatus',
      optionalData.expressPaymentStatus &&
        getLabelMapping(labels.expressPaymentStatusMap, optionalData.expressPaymentStatus),
    ],
    [
      'bsInformationText',
      pbsData && withoutEmpty([pbsData.agreementNumber, pbsData.detailedText]).join(' '),
      Boolean(pbsData),
    ],
    ['creditorText', pbsData?.creditorName, Boolean(pbsData)],
    ['referenceText', optionalData.paymentReference || optionalData.endToEndReference],
    ...getSigningRows(details),
    ['instructionReferenceText', optionalData.instructionReference],
    ['createdDateText', formats.date(commonData.createdDate), true],
    ['bookingDateText', formats.date(commonData.bookingDate), true],
    ['valueDateText', formats.date(commonData.valueDate), true],
    ['availableDateText', formats.date(commonData.availableDate), true],
    ['archiveReferenceText', optionalData.bankArchiveReference],
    ['eFakturaNumber', externalReferences?.eFaktura],
    [
      'bonus',
      bonusValue
        ? i18n.formatCurrency(bonusValue, originalAmount?.currencyCode, {
            showCurrencyDisplay: true,
          })
        : '',
    ],
    [
      'currencyMarkUpReference',
      currencyMarkUpReference
        ? formats.rate(currencyMarkUpReference, exchangeRate?.noOfDecimals)
        : '',
    ],
  ];
};

/** What the details screen shows of a booked transaction, of this bank or of another one. */
export const prepareActivityDetails = (
  details: TransactionDetail | TinkTransactionDetail,
  labels: DetailLabels,
  i18n: I18n,
): DescriptionListItem[] => {
  const { date } = createFormats(i18n);
  const getRows = (): DetailRow[] => {
    if (isTarnTransactionDetail(details)) {
      return getTransactionRows(details, labels, i18n);
    }
    return isTinkTransactionDetail(details)
      ? [['bookingDateText', date(details.commonData.bookingDate), true]]
      : [];
  };
  return createRows(labels, getRows());
};
