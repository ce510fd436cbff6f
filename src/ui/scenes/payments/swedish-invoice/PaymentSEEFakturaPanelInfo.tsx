import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PanelButtonTextField } from '~/ui/scenes/payments/internal/PanelButtonTextField';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentVerificationMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentVerificationMandatoryFormFields';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  currentIndex: number;
  /** A message that came with an invoice stands; a missing one, or that of a payment to come, is typed. */
  canEdit: boolean;
};

/** The message by which the sender of an invoice knows its payment. */
export const PaymentSEEFakturaPanelInfo = ({
  panel,
  isEnabled,
  onComplete,
  currentIndex,
  canEdit,
}: Props) => {
  const { panelHeaderSEGiroInfo } = usePaymentLabels();
  const messageField = getMandatoryField(usePaymentVerificationMandatoryFormFields(), 'advisText');
  const message = useFormValues().getValue('advisText') as string | undefined;
  const headerRows = [{ label: messageField.label, value: message || '-' }];
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={panel.index === currentIndex ? undefined : headerRows}
    >
      <PaymentPanelTitle title={panelHeaderSEGiroInfo} />
      <PanelButtonTextField
        title={messageField.label}
        sceneTitle={messageField.label}
        selected={!canEdit && Boolean(message)}
        disabled={!canEdit}
        // A message is checked where it is typed. That of the invoice's sender may be longer.
        disableFieldStandIn={Boolean(message)}
        colorPairBrandVariation={colorScheme.commonColors.payment}
        fields={[
          {
            id: 'advisText',
            mandatoryFieldConfig: messageField,
            showClearButton: true,
            hideRequiredAsterisk: true,
            onChangeValue: onComplete,
          },
        ]}
      />
    </PaymentPanel>
  );
};
