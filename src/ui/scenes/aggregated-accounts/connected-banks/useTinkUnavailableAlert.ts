import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { useWayOut } from '~/ui/components/headers/useWayOut';

export type UnavailableLabels = Readonly<
  Record<
    'tinkUnavailableAlertTitle' | 'tinkUnavailableAlertMessage' | 'tinkUnavailableAlertButtonLabel',
    string
  >
>;

const BUTTON_ID = 'TINK_UNAVAILABLE_ALERT_BUTTON';

/** Tells that no bank can be connected, and leads back. */
export const useTinkUnavailableAlert = (labels: UnavailableLabels) => {
  const { navigateGoBack } = useAppNavigation();
  // The list can come late: by then the customer may be on another screen, which stays.
  const leave = useWayOut<void>(navigateGoBack);
  const showAlert = async () => {
    const { payload } = await Dialog.showModal({
      title: labels.tinkUnavailableAlertTitle,
      message: labels.tinkUnavailableAlertMessage,
      buttons: [{ id: BUTTON_ID, title: labels.tinkUnavailableAlertButtonLabel, type: 'action' }],
    });
    if (payload?.buttonId === BUTTON_ID) {
      leave();
    }
  };
  return { showAlert };
};
