import { useState } from 'react';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

/** Tells the customer, once, that the date of the transfer was moved. */
export const useCutOffTimeDialog = () => {
  const labels = usePaymentLabels();
  const [userNotifiedAboutCutOffTime, setUserNotifiedAboutCutOffTime] = useState(false);
  const [shouldShowCutOffTimeDialog, setShouldShowCutOffTimeDialog] = useState(false);

  const showCutOffTimeDialog = async () => {
    await Dialog.showModal({
      title: labels.foreignTransferCutoffDialogTitle,
      message: labels.foreignTransferCutoffDialogMessage,
      buttons: [{ id: 'done', title: labels.foreignTransferCutoffDialogSubmit, type: 'action' }],
    });
    setUserNotifiedAboutCutOffTime(true);
  };

  return {
    /** Where the customer may miss the new date: after the receiver was chosen. */
    setShouldShowCutOffTimeDialog,
    tellAboutMovedDate: (isMovedNow: boolean) => {
      if (!userNotifiedAboutCutOffTime && (isMovedNow || shouldShowCutOffTimeDialog)) {
        void showCutOffTimeDialog();
      }
    },
  };
};
