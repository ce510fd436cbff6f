/*
 * Supplies the heading, introduction and card labels for the entry to the activity centre. The
 * four exports point to one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Payments, e-invoices and payment files have separate label keys, so each card can be reworded on
 * its own. The description names messages, documents and payments, and should follow if those
 * labels change.
 */
export const ActionCenterEntryMockDK: SceneRendering = {
  id: SceneType.ACTION_CENTER_ENTRY,
  type: SceneType.ACTION_CENTER_ENTRY,
  contextModel: {
    sceneTitle: 'Aktiviteter',
    description:
      'Her finder du beskeder, du skal svare på, dokumenter, du skal underskrive, og betalinger, du skal godkende.',
    cardContentCommunicationLabel: 'Beskeder',
    cardContentOutboxLabel: 'Betalinger',
    cardContentOutboxEInvoiceLabel: 'eFaktura',
    cardContentDocumentLabel: 'Dokumenter til underskrift',
    cardContentNotificationLabel: 'Notifikationer',
    cardContentPaymentFilesLabel: 'Betalingsfiler',
  },
  ...unusedSections,
};
export const ActionCenterEntryMockFO = ActionCenterEntryMockDK;
export const ActionCenterEntryMockNO = ActionCenterEntryMockDK;
export const ActionCenterEntryMockSE = ActionCenterEntryMockDK;
