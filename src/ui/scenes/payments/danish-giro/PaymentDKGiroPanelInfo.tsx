import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentApproveMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentApproveMandatoryFormFields';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import { getSlipField } from './giroFieldRules';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  currentIndex: number;
  isEditFuturePaymentModeEnabled: boolean;
};

const addressLines = [
  'giroDkAddressLine1',
  'giroDkAddressLine2',
  'giroDkPostalCode',
  'giroDkCity',
] as const;

/** Who pays, for slips that say so. */
export const PaymentDKGiroPanelInfo = ({
  panel,
  isEnabled,
  currentIndex,
  isEditFuturePaymentModeEnabled,
}: Props) => {
  const labels = usePaymentLabels();
  const mandatoryFields = usePaymentApproveMandatoryFormFields();
  const form = useFormValues();
  const getText = (id: string) => form.getValue(id) as string | undefined;
  const getField = (id: string) => ({
    id,
    mandatoryFieldConfig: getSlipField(mandatoryFields, id, isEditFuturePaymentModeEnabled),
    showClearButton: true,
  });
  const nameField = getField('giroDkName');
  const [name, firstLine, ...otherLines] = ['giroDkName', ...addressLines].map(getText);

  const headerRows =
    name && firstLine
      ? [
          { label: nameField.mandatoryFieldConfig.label, value: name },
          { label: labels.giroInformationAddress, value: firstLine, subtleValue: true },
          ...otherLines.map((value) => ({ value, subtleValue: true })),
        ]
      : [
          { label: `${labels.giroInformationName} *`, value: name || '-' },
          {
            label: `${labels.giroInformationAddress} *`,
            value: firstLine || '-',
            subtleValue: true,
          },
        ];
  const boxProps = {
    colorPairBrandVariation: colorScheme.commonColors.payment,
    backgroundVariation: 'variation2',
    disabled: isEditFuturePaymentModeEnabled,
  } as const;
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={panel.index === currentIndex ? undefined : headerRows}
    >
      <PaymentPanelTitle title={labels.giroInformationHeader} />
      <BoxTextInputFields
        {...boxProps}
        fields={[{ ...nameField, fieldIcon: 'profile' }]}
        sceneTitle={labels.giroInformationName}
      />
      <BoxTextInputFields
        {...boxProps}
        fields={addressLines.map(getField)}
        mergeFields
        title={labels.giroInformationAddress}
        titleIcon="listPlus"
        sceneTitle={labels.giroInformationAddress}
      />
    </PaymentPanel>
  );
};
