import { StyleSheet, View } from 'react-native';
import { GiroTypeDK } from '~/api/types/enums';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PanelButtonContainer } from '~/ui/scenes/payments/internal/PanelButtonContainer';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import type { TypedGiroReceiver } from './GiroReceiverInput';
import { type GiroReceiverProps, useGiroReceiver } from './useGiroReceiver';
import { usePanelButtonGiroDKInputScene } from './usePanelButtonGiroDKInputScene';

/** Looks like the line at the foot of a slip, and opens the screen on which it is typed. */
export const PanelButtonDKGiroReceiver = (props: GiroReceiverProps) => {
  const { giroReceiverButton } = usePaymentLabels();
  const { getValue } = useFormValues();
  const takeReceiver = useGiroReceiver(props);
  const { openPanelButtonGiroDKInputScene } = usePanelButtonGiroDKInputScene();
  const { bg, fg } = colorScheme.commonColors.payment;
  const { USER_INPUT, SAVED_RECEIVERS } = PaymentDKGiroTransferType;
  const isSelected = props.paymentDKGiroTransferType === USER_INPUT;
  const form = {
    giroType: getValue('giroType') as GiroTypeDK,
    creditor: getValue('creditor') as string | undefined,
    debitor: getValue('debitor') as string | undefined,
    name: getValue('name') as string | undefined,
  };

  const typeReceiver = async () => {
    const start: TypedGiroReceiver = isSelected ? form : { giroType: GiroTypeDK.type71 };
    takeReceiver(
      await openPanelButtonGiroDKInputScene({ ...start, paymentDKGiroTransferType: USER_INPUT }),
    );
  };

  const textProps = { fontSize: 14, color: fg.color, numberOfLines: 1 } as const;
  const typedProps = { ...textProps, fontWeight: 'black', adjustsFontSizeToFit: true } as const;
  return (
    <PanelButtonContainer
      // The answer may never come, and the button has to work again all the same.
      onPress={() => void typeReceiver()}
      backgroundColor={bg.variation3}
      selected={isSelected}
    >
      <View accessibilityLabel={giroReceiverButton} style={styles.line}>
        <TextPlain {...textProps} text="+" />
        {props.paymentDKGiroTransferType !== SAVED_RECEIVERS && (
          <TextPlain
            {...textProps}
            text={form.giroType}
            fontWeight={isSelected ? 'black' : 'normal'}
          />
        )}
        <TextPlain {...textProps} text="‹" />
        <View style={styles.debitor}>
          {isSelected && <TextPlain {...typedProps} text={form.debitor} />}
        </View>
        <TextPlain {...textProps} text="+" />
        <View style={styles.creditor}>
          {isSelected && <TextPlain {...typedProps} text={form.creditor} />}
        </View>
        <TextPlain {...textProps} text="‹" />
      </View>
    </PanelButtonContainer>
  );
};

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  debitor: { flex: 3, alignItems: 'flex-end' },
  creditor: { flex: 2, alignItems: 'flex-end' },
});
