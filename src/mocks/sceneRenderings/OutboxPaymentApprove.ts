/*
 * Mock texts for approving payments from the outbox, covering the swipe, the response and the
 * receipt.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The paymentsFileReceipt keys label a file of payments by its name, number of payments and total
 * amount. unusedSections is spread last, so a key it shared with this literal would replace the
 * value above.
 */
export const OutboxPaymentApproveDK: SceneRendering = {
  id: SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
  type: SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
  contextModel: {
    sceneTitle: 'Godkend',
    sceneTitlePaymentApproved: 'Godkendt',
    swipeApproveText: 'Godkend',
    responseTitle: 'Betalingerne er godkendt',
    responseButtonTitle: 'Luk',
    receiptStatusText: 'Status',
    paymentsFileReceiptFilenameText: 'Filnavn',
    paymentsFileReceiptNoOfPaymentsText: 'Antal betalinger',
    paymentsFileReceiptTotalAmountText: 'Samlet beløb',
  },
  ...unusedSections,
};
export const OutboxPaymentApproveFO = OutboxPaymentApproveDK;
export const OutboxPaymentApproveNO = OutboxPaymentApproveDK;
export const OutboxPaymentApproveSE = OutboxPaymentApproveDK;
