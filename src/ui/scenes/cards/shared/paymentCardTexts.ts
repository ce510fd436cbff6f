import dayjs from 'dayjs';
import { type PaymentCard, PaymentCardStatus } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import type { I18n } from '~/content/formatting/i18n';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

const statusLabelKeys = {
  [PaymentCardStatus.GIVEN]: 'cardIsActive',
  [PaymentCardStatus.BLOCKED]: 'cardIsBlocked',
  [PaymentCardStatus.DELETED]: 'cardIsDeleted',
  [PaymentCardStatus.RECEIVED]: 'cardIsReceived',
  [PaymentCardStatus.CANCELLED]: 'cardIsCancelled',
  [PaymentCardStatus.ORDERED]: 'cardIsOrdered',
  [PaymentCardStatus.PRODUCED]: 'cardIsProduced',
} as const;

export type PaymentCardStatusLabels = Record<
  (typeof statusLabelKeys)[keyof typeof statusLabelKeys],
  string
>;

export const usePaymentCardStatusLabels = (): PaymentCardStatusLabels =>
  useLabelProvider<PaymentCardStatusLabels>(SceneType.PAYMENT_CARD_DETAILS).labels;

export const getPaymentCardStatusLabel = (
  status: PaymentCardStatus,
  labels: PaymentCardStatusLabels,
) => labels[statusLabelKeys[status]] ?? '';

/** Hidden digits become bullets, in groups of four. */
export const createCardNumberSegments = (maskedCardNumber: string): readonly string[] =>
  maskedCardNumber
    .toLowerCase()
    .replaceAll('x', '•')
    .match(/.{1,4}/gu) ?? [];

export const getFormattedExpirationDate = (expirationDate: PaymentCard['expirationDate']) =>
  expirationDate ? dayjs(expirationDate).format('MM/YY') : '';

/** The account on which a card draws. */
export const formatPaymentCardAccount = (
  { formatAccountAndClearingNumber, formatAccountNumber }: I18n,
  { accountNumber, clearing }: Pick<PaymentCard, 'accountNumber' | 'clearing'>,
) => {
  if (!accountNumber) {
    return '';
  }
  return clearing
    ? formatAccountAndClearingNumber(accountNumber, clearing)
    : formatAccountNumber(accountNumber);
};
