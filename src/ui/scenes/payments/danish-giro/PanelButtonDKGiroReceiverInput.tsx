import { useForm } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { GiroTypeDK } from '~/api/types/enums';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import getGiroFieldConfig from '~/content/formatting/getGiroFieldConfig';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { FieldSelectInput } from '~/ui/components/form/select-input/FieldSelectInput';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { useNextField } from '~/ui/scenes/payments/shared/useNextField';
import type { TypedGiroReceiver } from './GiroReceiverInput';
import { addCreditorRules, addDebitorRules } from './giroFieldRules';

type Props = {
  creditorInputProps: ReturnType<typeof useNextField>['inputProps'];
  onDebitorChange: (debitor: string) => void;
  onCreditorChange: (creditor: string) => void;
  /** Of a saved receiver only the payment's own number is typed. */
  isTransferTypeUserInput: boolean;
};

const giroTypeOptions = Object.values(GiroTypeDK).map((value) => ({ value, label: value }));

const SlipSign = ({ text }: { text: string }) => (
  <TextPlain text={text} color={colorScheme.commonColors.payment.fg.color} style={styles.symbol} />
);

const Label = ({ text }: { text: string }) => (
  <TextPlain
    text={text}
    fontSize={11}
    color={colorScheme.commonColors.payment.fg.color}
    numberOfLines={1}
    adjustsFontSizeToFit
    style={styles.label}
  />
);

/** The line at the foot of a slip, to type in: "+71‹ 000000000000042 +87654321‹". */
export const PanelButtonDKGiroReceiverInput = ({
  creditorInputProps,
  onDebitorChange,
  onCreditorChange,
  isTransferTypeUserInput,
}: Props) => {
  const labels = usePaymentLabels();
  const form = useForm<TypedGiroReceiver>('PanelButtonDKGiroReceiverInput');
  const giroType = useFormValues().getValue('giroType') as GiroTypeDK;
  const { creditorId, debitorId } = getGiroFieldConfig(giroType);
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.SELECT_RECIPIENT,
  );

  const clearNumbers = (chosenType: GiroTypeDK) => {
    if (chosenType === giroType) {
      return;
    }
    form.batch(() => {
      form.change('creditor', undefined);
      form.resetFieldState('creditor');
      if (debitorId) {
        form.change('debitor', undefined);
        form.resetFieldState('debitor');
      }
    });
  };

  const numberProps = {
    keyboardType: 'number-pad',
    inputFilter: keepDigits,
    showCounter: false,
    showClearButton: false,
    showLabel: false,
    hideErrorMessage: true,
    colorPairBrandVariation: colorScheme.commonColors.payment,
    smallInputPadding: true,
    simpleInput: true,
  } as const;
  return (
    <View style={styles.row}>
      <View style={styles.type}>
        <View style={styles.typeLabel}>
          <Label text={labels.paymentSlipCardLabel} />
        </View>
        <FieldSelectInput<GiroTypeDK>
          id="giroType"
          mandatoryFieldConfig={{ label: labels.paymentSlipCardLabel, validationRules: [] }}
          options={giroTypeOptions}
          sceneTitle={labels.paymentSlipCardTypeSelectSceneTitle}
          onChange={clearNumbers}
          disabled={!isTransferTypeUserInput}
          colorPairBrandVariation={colorScheme.commonColors.payment}
          textPrefixRender={({ color }) => <TextPlain text="+" color={color} />}
          simpleInput
          hideIcon
          smallInputPadding
        />
      </View>
      <SlipSign text="‹" />
      <View style={styles.debitor}>
        <Label text={labels.paymentSlipCodeLabel} />
        <FieldTextInput
          {...numberProps}
          id="debitor"
          mandatoryFieldConfig={addDebitorRules(
            getMandatoryField(fields, 'debitor'),
            giroType,
            labels,
          )}
          maxLength={debitorId?.maxLength}
          editable={Boolean(debitorId)}
          autoFocus={Boolean(debitorId)}
          onChangeText={onDebitorChange}
        />
      </View>
      <SlipSign text="+" />
      <View style={styles.creditor}>
        <FieldTextInput
          {...numberProps}
          {...creditorInputProps}
          id="creditor"
          mandatoryFieldConfig={addCreditorRules(
            getMandatoryField(fields, 'creditor'),
            giroType,
            labels,
          )}
          maxLength={creditorId.maxLength}
          editable={isTransferTypeUserInput}
          onChangeText={onCreditorChange}
        />
      </View>
      <SlipSign text="‹" />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', paddingHorizontal: 14 },
  // In line with the fields, below which there is room for messages.
  symbol: { paddingHorizontal: 2, paddingBottom: 34 },
  label: { marginBottom: 4 },
  type: { width: 58 },
  // Reaches over the sign beside the field.
  typeLabel: { width: 64 },
  // All digits are seen at once, on small phones on two lines.
  debitor: { flex: 3, minWidth: 172 },
  creditor: { flex: 2, minWidth: 97 },
});
