import { StyleSheet, View } from 'react-native';
import { GiroSystemTypeSE } from '~/api/types/enums';
import { formatSwedishGiroNumber } from '~/content/formatting/formatSwedishGiroNumber';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PanelButtonContainer } from '~/ui/scenes/payments/internal/PanelButtonContainer';
import { PanelButtonField } from '~/ui/scenes/payments/internal/PanelButtonField';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentSEGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import type { TypedGiroReceiver } from './GiroReceiverInput';
import { type GiroReceiverProps, useGiroReceiver } from './useGiroReceiver';
import { usePanelButtonGiroSEInputScene } from './usePanelButtonGiroSEInputScene';

/** Opens the screen on which a giro number is typed, and shows what was typed there. */
export const PanelButtonSEGiroReceiver = (props: GiroReceiverProps) => {
  const labels = usePaymentLabels();
  const { getValue } = useFormValues();
  const takeReceiver = useGiroReceiver(props);
  const { openPanelButtonGiroSEInputScene } = usePanelButtonGiroSEInputScene();
  const { bg, fg } = colorScheme.commonColors.payment;
  const isSelected = props.paymentSEGiroTransferType === PaymentSEGiroTransferType.USER_INPUT;
  const typed: TypedGiroReceiver = isSelected
    ? {
        giroType: getValue('giroType') as GiroSystemTypeSE,
        giroNumber: getValue('giroNumber') as string | undefined,
        name: getValue('name') as string | undefined,
      }
    : { giroType: GiroSystemTypeSE.BANKGIRO };
  const systemTitle =
    typed.giroType === GiroSystemTypeSE.BANKGIRO
      ? labels.swedishBankgiroSubmitButtonTitle
      : labels.swedishPostgiroSubmitButtonTitle;

  const typeReceiver = async () => {
    const { giroType, giroNumber, name } = await openPanelButtonGiroSEInputScene(typed);
    takeReceiver({ giroType, giroNumber, name });
  };
  return (
    <PanelButtonContainer
      // The answer may never come, and the button has to work again all the same.
      onPress={() => void typeReceiver()}
      backgroundColor={bg.variation3}
      selected={isSelected}
    >
      <View style={styles.field}>
        <PanelButtonField
          labelText={typed.giroNumber ? systemTitle : labels.giroReceiverButton}
          inputDetailText={
            typed.giroNumber && formatSwedishGiroNumber(typed.giroNumber, typed.giroType)
          }
          colorSwatchForeground={fg}
        />
      </View>
    </PanelButtonContainer>
  );
};

const styles = StyleSheet.create({ field: { flex: 1, paddingHorizontal: 14 } });
