/*
 * Demo texts for the list of recurring transfers: the create button, the empty state and the
 * context menu entries for each transfer. The four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

/**
 * repeatingPensionPrefix is only the start of a phrase, 'Pension til', and needs a name after it.
 */
export const PaymentRecurringTransferSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_RECURRING_TRANSFER,
  type: SceneType.PAYMENT_RECURRING_TRANSFER,
  contextModel: {
    sceneTitle: 'Faste overførsler',
    createRecurringTransferButton: 'Opret fast overførsel',
    noRecurringPayments: 'Du har ingen faste overførsler',
    contextMenuDeleteTitle: 'Slet',
    contextMenuSeeDetailsTitle: 'Se detaljer',
    contextMenuEditTitle: 'Redigér',
    repeatingPensionPrefix: 'Pension til',
  },
};
export const PaymentRecurringTransferSceneMockFO = PaymentRecurringTransferSceneMockDK;
export const PaymentRecurringTransferSceneMockNO = PaymentRecurringTransferSceneMockDK;
export const PaymentRecurringTransferSceneMockSE = PaymentRecurringTransferSceneMockDK;
