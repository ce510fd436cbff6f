import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PanelBodyContainer } from '~/ui/components/stack-panels/PanelBodyContainer';
import { type PanelRecord, PositionState } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelHeaderContainer } from '~/ui/components/stack-panels/StackPanelHeaderContainer';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { SpokenHeading } from '~/ui/components/text/SpokenHeading';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Props = { panel: PanelRecord; isEnabled: boolean; children?: ReactNode };

/** The last panel of a payment. It is never summed up: until it is open, it invites to go on. */
export const PaymentApprovePanel = ({ panel, isEnabled, children }: Props) => {
  const { nextButtonTitle, swipeApproveText } = usePaymentLabels();
  const { bg, fg } = colorScheme.mutedColors.mute2;
  const positionState =
    panel.positionState === PositionState.STACKED ? PositionState.NEXTUP : panel.positionState;
  return (
    <StackPanelStandard color={bg.color} testID={panel.key}>
      <PanelBodyContainer
        panel={{ ...panel, positionState }}
        showHeader={positionState === PositionState.NEXTUP}
      >
        <View style={styles.body}>
          <SpokenHeading text={swipeApproveText} />
          {children}
        </View>
      </PanelBodyContainer>
      <StackPanelHeaderContainer
        enabled={isEnabled}
        text={nextButtonTitle}
        positionState={positionState}
        headerHeight={panel.headerHeight}
        color={fg.color}
        scrubColor={fg.shade2}
      />
    </StackPanelStandard>
  );
};

const styles = StyleSheet.create({ body: { paddingBottom: 120 } });
