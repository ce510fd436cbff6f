import dayjs from 'dayjs';
import { PaymentCardStatus } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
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

export const getFormattedExpirationDate = (expirationDate: string) =>
  dayjs(expirationDate).format('MM/YY');
