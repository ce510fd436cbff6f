import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const EInvoiceBulkApproveMockDK: SceneRendering = {
  id: SceneType.E_INVOICE_BULK_APPROVE,
  type: SceneType.E_INVOICE_BULK_APPROVE,
  contextModel: {
    sceneTitle: 'Godkend eFaktura',
    fromAccountLabel: 'Fra konto',
    eInvoicesToApprovalLabel: 'Fakturaer til godkendelse',
    chooseFromAccountHeader: 'Vælg konto',
    swipeApproveText: 'Godkend',
  },
  ...unusedSections,
};
export const EInvoiceBulkApproveMockFO = EInvoiceBulkApproveMockDK;
export const EInvoiceBulkApproveMockNO = EInvoiceBulkApproveMockDK;
export const EInvoiceBulkApproveMockSE = EInvoiceBulkApproveMockDK;
