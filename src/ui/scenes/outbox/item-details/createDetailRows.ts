import {
  isBsItemDetails,
  isForeignTransferPaymentItemDetails,
  isPayFromAccountAbroadPaymentItemDetails,
  isRequestForTransferPaymentItemDetails,
} from '~/api/guards/paymentItemDetailsGuards';
import { PaymentItemSource } from '~/api/types/enums';
import type { BsItemDetails, PaymentItem, PaymentItemDetails } from '~/api/types/paymentItems';
import type { SegmentType } from '~/api/types/SegmentType';
import { isDefined } from '~/base/helpers/values';
import { formatCompleteAccount } from '~/content/formatting/formatCompleteAccount';
import type { I18n } from '~/content/formatting/i18n';
import type { ReceiptDetail } from '~/ui/components/receipt/ReceiptDetails';
import { type DetailValue, describeDetails } from './describeDetails';

export type DetailLabelKey =
  | 'reasonForRejection'
  | 'fromAccount'
  | 'receiver'
  | 'textToReceiver'
  | 'recipientName'
  | 'recipientAddress'
  | 'futureDetailsRecipientName'
  | 'futureDetailsCreditorAddress'
  | 'futureDetailsRecipientBankAddress'
  | 'owner'
  | 'futureDetailsPbsDebitorGroupNumber'
  | 'futureDetailsPbsCustomerNumber'
  | 'futureDetailsPbsCreditorName'
  | 'agreementNumber'
  | 'paymentDate'
  | 'amount'
  | 'ownText'
  | 'notificationType'
  | 'notificationTypeMessage'
  | 'paymentCreator'
  | 'approver'
  | 'secondApprover';

type Row = readonly [label: DetailLabelKey, value: DetailValue];

const describeRecipientAbroad = (details: PaymentItemDetails): readonly Row[] => {
  if (isPayFromAccountAbroadPaymentItemDetails(details)) {
    const { name, address, countryCode } = details.item.recipient ?? {};
    return [
      ['recipientName', name],
      ['recipientAddress', [...(address ?? []), countryCode]],
    ];
  }
  if (isForeignTransferPaymentItemDetails(details)) {
    const { name, address, bank } = details.item.foreignTransfer.recipient ?? {};
    return [
      ['futureDetailsRecipientName', name],
      ['futureDetailsCreditorAddress', address?.length ? address : undefined],
      ['futureDetailsRecipientBankAddress', bank?.address?.length ? bank.address : undefined],
    ];
  }
  return [];
};

const describeBsAgreement = ({ item }: BsItemDetails, i18n: I18n): readonly Row[] => [
  ['fromAccount', formatCompleteAccount(i18n, item.debitorAccount)],
  ['owner', item.agreementOwnerName],
  ['futureDetailsPbsDebitorGroupNumber', item.bsDebitorGroup],
  ['futureDetailsPbsCustomerNumber', item.customerNo],
  ['futureDetailsPbsCreditorName', item.pbsCreditorName],
  ['agreementNumber', item.bsAgreementNumber],
];

type Options = {
  item: PaymentItem;
  details: PaymentItemDetails;
  amount?: string;
  i18n: I18n;
  segment?: SegmentType;
  labels: Record<DetailLabelKey, string>;
};

/** All that the bank tells of a payment, also what it leaves empty; what is missing has no row. */
export const createDetailRows = ({
  item,
  details,
  amount,
  i18n,
  segment,
  labels,
}: Options): readonly ReceiptDetail[] => {
  const facts = describeDetails(details, i18n);
  const { creator, approver, secondApprover } = facts.signingInformation ?? {};
  const rows: readonly Row[] = [
    // Of a payment that only waits, it is empty.
    ['reasonForRejection', facts.rejectedReason || undefined],
    [
      'fromAccount',
      item.itemSource === PaymentItemSource.REJECTED_PAYMENT
        ? formatCompleteAccount(i18n, item.rejectedPaymentItem.debitAccount)
        : undefined,
    ],
    ['receiver', facts.receiver],
    ['textToReceiver', facts.textToReceiver],
    ...describeRecipientAbroad(details),
    ...(isBsItemDetails(details) ? describeBsAgreement(details, i18n) : []),
    [
      'paymentDate',
      facts.paymentDate ? i18n.formatDateForSegment(segment, facts.paymentDate) : undefined,
    ],
    ['amount', amount || undefined],
    ['ownText', facts.ownText],
    ...(isRequestForTransferPaymentItemDetails(details)
      ? ([
          ['notificationType', details.item.notificationType],
          ['notificationTypeMessage', details.item.notificationMessage],
        ] as const)
      : []),
    ['paymentCreator', creator?.name],
    ['approver', approver?.name],
    ['secondApprover', secondApprover?.name],
  ];
  return rows
    .filter(([, value]) => isDefined(value))
    .map(([label, value]) => ({ term: labels[label], detail: value }));
};
