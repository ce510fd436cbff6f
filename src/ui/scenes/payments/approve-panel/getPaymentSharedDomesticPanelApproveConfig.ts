import type { EdgeInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import { NEXTUP_HEADER_HEIGHT } from '~/ui/components/stack-panels/panelHeaderHeights';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

export const getPaymentSharedDomesticPanelApproveConfig = ({
  bottom,
}: Pick<EdgeInsets, 'bottom'>): PanelConfiguration => {
  const height = NEXTUP_HEADER_HEIGHT + bottom;
  return { key: PaymentSharedPanels.APPROVE, headerHeight: height, nextupHeight: height };
};
