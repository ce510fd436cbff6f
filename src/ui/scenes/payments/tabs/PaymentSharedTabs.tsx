import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePaymentRouteParams } from '~/ui/scenes/payments/header/usePaymentRouteParams';
import { PaymentTabButton } from '~/ui/scenes/payments/internal/PaymentTabButton';
import type { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { PaymentV2TabsContainer } from './PaymentV2TabsContainer';
import type { PaymentTypeTab } from './paymentTypeTabs';

type Props = Pick<ComponentProps<typeof PaymentV2TabsContainer>, 'stackVisibleAnimatedValue'> & {
  paymentTypeTabs: readonly PaymentTypeTab[];
  selectedTransferType: PaymentTransferType;
  onPress: (type: PaymentTransferType) => void;
};

/** The kinds of payments that the bank offers. */
export const PaymentSharedTabs = ({
  paymentTypeTabs,
  selectedTransferType,
  stackVisibleAnimatedValue,
  onPress,
}: Props) => {
  const { mainPanelActive = false } = usePaymentRouteParams();
  const { length } = paymentTypeTabs;
  return (
    <PaymentV2TabsContainer
      stackVisibleAnimatedValue={stackVisibleAnimatedValue}
      mainPanelActive={mainPanelActive}
    >
      <View style={[styles.row, { paddingHorizontal: length < 3 ? '10%' : '3%' }]}>
        {paymentTypeTabs.map(({ label, paymentTransferType }, index) => (
          <View
            key={paymentTransferType}
            style={length === 3 && index === 1 ? styles.middle : styles.cell}
          >
            <PaymentTabButton
              title={label}
              active={paymentTransferType === selectedTransferType}
              onPress={() => onPress(paymentTransferType)}
            />
          </View>
        ))}
      </View>
    </PaymentV2TabsContainer>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  cell: { flexGrow: 1, flexBasis: 0, alignItems: 'center' },
  middle: { flexShrink: 1, alignItems: 'center' },
});
