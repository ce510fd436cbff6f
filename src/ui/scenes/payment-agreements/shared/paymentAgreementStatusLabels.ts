import {
  PaymentAgreementAutoGiroStatus,
  PaymentAgreementAvtaleGiroStatus,
  PaymentAgreementStatus,
} from '~/api/types/enums';

const statusLabelIds = {
  [PaymentAgreementStatus.ACTIVE]: 'active',
  [PaymentAgreementStatus.AGREEMENT_CREATE_IN_PROGRESS]: 'agreementCreateInProgress',
  [PaymentAgreementStatus.AGREEMENT_CREATE_DENIED]: 'agreementCreateDenied',
  [PaymentAgreementStatus.DEBIT_ACCOUNT_CHANGE_IN_PROGRESS]: 'debitAccountChangeInProgress',
  [PaymentAgreementStatus.DEBIT_ACCOUNT_CHANGE_ACCEPTED]: 'debitAccountChangeAccepted',
  [PaymentAgreementStatus.DEBIT_ACCOUNT_CHANGE_DENIED]: 'debitAccountChangeDenied',
  [PaymentAgreementStatus.AGREEMENT_DELETE_IN_PROGRESS]: 'agreementDeleteInProgress',
  [PaymentAgreementStatus.AGREEMENT_DELETE_ACCEPTED]: 'agreementDeleteAccepted',
  [PaymentAgreementStatus.AGREEMENT_DELETE_DENIED]: 'agreementDeleteDenied',
  [PaymentAgreementStatus.PAYMENT_REFUSE_IN_PROGRESS]: 'paymentRefuseInProgress',
  [PaymentAgreementStatus.PAYMENT_REFUSE_ACCEPTED]: 'paymentRefuseAccepted',
  [PaymentAgreementStatus.PAYMENT_REFUSE_DENIED]: 'paymentRefuseDenied',
  [PaymentAgreementStatus.WAITING_FOR_1ST_SIGNING]: 'awaitingFirstSigning',
} as const;

export const autoGiroStatusLabelIds = {
  [PaymentAgreementAutoGiroStatus.UNKNOWN]: 'autoGiroUnknown',
  [PaymentAgreementAutoGiroStatus.APPROVED]: 'autoGiroApproved',
  [PaymentAgreementAutoGiroStatus.APPROVED_UNDER_INQUIRY]: 'autoGiroApprovedUnderInquiry',
  [PaymentAgreementAutoGiroStatus.UNDER_INQUIRY]: 'autoGiroUnderInquiry',
  [PaymentAgreementAutoGiroStatus.PRELIMINARY]: 'autoGiroPreliminary',
  [PaymentAgreementAutoGiroStatus.EXPIRED]: 'autoGiroExpired',
  [PaymentAgreementAutoGiroStatus.CANCELLED]: 'autoGiroCancelled',
  [PaymentAgreementAutoGiroStatus.REJECTED]: 'autoGiroRejected',
} as const;

type StatusLabelId = (typeof statusLabelIds)[keyof typeof statusLabelIds];
type AutoGiroStatusLabelId = (typeof autoGiroStatusLabelIds)[keyof typeof autoGiroStatusLabelIds];
export type StatusLabels = Readonly<Record<StatusLabelId, string>>;
export type AutoGiroStatusLabels = Readonly<Record<AutoGiroStatusLabelId, string>>;

const avtaleGiroStatuses: readonly string[] = Object.values(PaymentAgreementAvtaleGiroStatus);

/** Other Norwegian statuses than "active" have no text of their own. */
export const mapPaymentAgreementStatusLabel = (
  status: PaymentAgreementStatus | PaymentAgreementAvtaleGiroStatus,
  labels: StatusLabels,
): string | undefined => {
  const id = (statusLabelIds as Partial<Record<string, StatusLabelId>>)[status];
  return id ? labels[id] : avtaleGiroStatuses.find((known) => known === status);
};

export const mapPaymentAgreementAutoGiroStatusLabel = (
  status: PaymentAgreementAutoGiroStatus,
  labels: AutoGiroStatusLabels,
): string | undefined => labels[autoGiroStatusLabelIds[status]];
