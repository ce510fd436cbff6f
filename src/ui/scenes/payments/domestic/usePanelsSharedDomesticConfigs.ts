import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  DomesticPaymentTransferTypeSceneIdDK,
  functionalTestFixture,
} from '~/core/functionalTestIds';
import { getPaymentSharedPanelAccountFromConfig } from '~/ui/scenes/payments/account-from/getPaymentSharedPanelAccountFromConfig';
import { getPaymentDKDomesticPanelAccountToConfig } from '~/ui/scenes/payments/account-to/getPaymentDKDomesticPanelAccountToConfig';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';

const testIds = functionalTestFixture[DomesticPaymentTransferTypeSceneIdDK].panels;

/** Amount, from, to and approval, with the safe area of the first drawing. */
export const usePanelsSharedDomesticConfigs = () => {
  const insets = useSafeAreaInsets();
  return useState(() => [
    getPaymentSharedPanelMainConfig(insets),
    {
      ...getPaymentSharedPanelAccountFromConfig(),
      headerTestID: testIds.AccountFrom.goToPanelButton,
    },
    {
      ...getPaymentDKDomesticPanelAccountToConfig(insets),
      headerTestID: testIds.AccountFrom.nextButton,
    },
    {
      ...getPaymentSharedDomesticPanelApproveConfig(insets),
      headerTestID: testIds.AccountTo.nextButton,
    },
  ]);
};
