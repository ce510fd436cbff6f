import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PanelBodyContainer } from '~/ui/components/stack-panels/PanelBodyContainer';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PanelHeader, type PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';
import { StackPanelHeaderContainer } from '~/ui/components/stack-panels/StackPanelHeaderContainer';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { calculatePanelPaddingBottom } from './paymentPanelRules';
import { usePaymentLabels } from './usePaymentLabels';

type Props = {
  panel: PanelRecord;
  /** Whether a press leads to the panel. */
  isEnabled: boolean;
  /** Sum the panel up, once there is something to say. */
  headerRows?: readonly PanelHeaderLine[];
  color?: string;
  children?: ReactNode;
};

/** A panel of a payment in which something is chosen; its header tells what. */
export const PaymentPanel = ({
  panel,
  isEnabled,
  headerRows,
  color = colorScheme.commonColors.payment.bg.variation1,
  children,
}: Props) => {
  const { nextButtonTitle } = usePaymentLabels();
  const hasHeader = headerRows !== undefined;
  return (
    <StackPanelStandard color={color} testID={panel.key}>
      <PanelBodyContainer panel={panel} showHeader={hasHeader}>
        <View style={{ paddingBottom: calculatePanelPaddingBottom(panel) }}>{children}</View>
      </PanelBodyContainer>
      <StackPanelHeaderContainer
        enabled={isEnabled}
        text={nextButtonTitle}
        positionState={panel.positionState}
        headerHeight={panel.headerHeight}
      >
        <PanelHeader show={hasHeader} rows={headerRows ?? []} />
      </StackPanelHeaderContainer>
    </StackPanelStandard>
  );
};
