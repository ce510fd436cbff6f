/*
 * Demo labels for the details of a payment file: its creator, two approvers, number of payments
 * and total amount. One object serves all four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The object holds labels only, no approver names, counts or sums.
 */
export const PaymentFileDetailsMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FILE_DETAILS,
  type: SceneType.PAYMENT_FILE_DETAILS,
  contextModel: {
    sceneTitle: 'Betalingsfil',
    creator: 'Oprettet af',
    firstApprover: '1. godkender',
    secondApprover: '2. godkender',
    numberOfPayments: 'Antal betalinger',
    sumTotals: 'Samlet beløb',
  },
  ...unusedSections,
};
export const PaymentFileDetailsMockFO = PaymentFileDetailsMockDK;
export const PaymentFileDetailsMockNO = PaymentFileDetailsMockDK;
export const PaymentFileDetailsMockSE = PaymentFileDetailsMockDK;
