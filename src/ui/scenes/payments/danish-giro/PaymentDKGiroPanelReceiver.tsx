import { useForm } from 'react-final-form';
import type { GiroTypeDK } from '~/api/types/enums';
import { ReceiverType } from '~/api/types/receivers';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import getGiroFieldConfig from '~/content/formatting/getGiroFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { FieldStandIn } from '~/ui/components/form/fields/FieldStandIn';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { useIsGiroScannerSupported } from '~/ui/scenes/payments/giro-scanner/useIsGiroScannerSupported';
import { clearFields } from '~/ui/scenes/payments/internal/clearFields';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { SavedReceiversWithHeading } from '~/ui/scenes/payments/receivers/SavedReceiversWithHeading';
import { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import { PanelButtonDKGiroReceiver } from './PanelButtonDKGiroReceiver';
import { PanelButtonDKGiroScanner } from './PanelButtonDKGiroScanner';
import type { PaymentDKGiroFormValues } from './PaymentDKGiroFormValues';
import { useCreditorName } from './useCreditorName';
import type { GiroReceiverProps } from './useGiroReceiver';
import { useSavedGiroReceiverPanel } from './useSavedGiroReceiverPanel';

type Props = GiroReceiverProps & {
  panel: PanelRecord;
  isEnabled: boolean;
  isEditFuturePaymentModeEnabled: boolean;
};

const useHeaderRows = () => {
  const { accountToShort } = usePaymentLabels();
  const { formatGiroNumber } = useIntl();
  const { getValue } = useFormValues();
  const giroType = getValue('giroType') as GiroTypeDK;
  const creditor = getValue('creditor') as string | undefined;
  const { creditorName } = useCreditorName(giroType, creditor);
  if (!creditor) {
    return undefined;
  }
  const name = getValue('name') as string | undefined;
  const ocr = (getValue('debitor') as string | undefined) || ' ';
  const giroLine = {
    value: formatGiroNumber({ giroNumber: creditor, giroType, ocr }),
    numeric: true,
    subtleValue: true,
  };
  if (name) {
    const bankName = { value: creditorName, subtleValue: true };
    return [{ label: accountToShort, value: name }, bankName, giroLine];
  }
  return creditorName
    ? [{ label: accountToShort, value: creditorName }, giroLine]
    : [{ label: accountToShort, ...giroLine }];
};

/** The fields are typed elsewhere; here the form learns their rules. */
const ReceiverRules = () => {
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.SELECT_RECIPIENT,
  );
  const { getValue } = useFormValues();
  return (
    <>
      <FieldStandIn id="creditor" mandatoryFieldConfig={getMandatoryField(fields, 'creditor')} />
      {getGiroFieldConfig(getValue('giroType') as GiroTypeDK).debitorId && (
        <FieldStandIn id="debitor" mandatoryFieldConfig={getMandatoryField(fields, 'debitor')} />
      )}
    </>
  );
};

/** Who is paid with a slip. */
export const PaymentDKGiroPanelReceiver = ({
  panel,
  isEnabled,
  isEditFuturePaymentModeEnabled,
  ...receiverProps
}: Props) => {
  const labels = usePaymentLabels();
  const { getValue } = useFormValues();
  const { isSupported: isScannerSupported } = useIsGiroScannerSupported();
  const { onSavedReceiverPress } = useSavedGiroReceiverPanel(receiverProps);
  const form = useForm<PaymentDKGiroFormValues>('PaymentDKGiroPanelReceiver');

  const clearReceiver = () => {
    receiverProps.setPaymentDKGiroTransferType(PaymentDKGiroTransferType.UNDETERMINED);
    clearFields(form, ['creditor', 'debitor', 'name', 'receiverId']);
  };
  return (
    <PaymentPanel panel={panel} isEnabled={isEnabled} headerRows={useHeaderRows()}>
      {!isEditFuturePaymentModeEnabled && (
        <>
          <ReceiverRules />
          <PaymentPanelTitle title={labels.giroReceiver} />
          <PanelButtonDKGiroReceiver {...receiverProps} />
          {isScannerSupported && <PanelButtonDKGiroScanner {...receiverProps} />}
          <SavedReceiversWithHeading
            receiverType={ReceiverType.GIRO_PAYMENT}
            isSavedReceiver={
              receiverProps.paymentDKGiroTransferType === PaymentDKGiroTransferType.SAVED_RECEIVERS
            }
            selectedGiroOcrValue={getValue('debitor') as string | undefined}
            onHeldReceiverDeleted={clearReceiver}
            // Its screen may never answer.
            onReceiverSelected={(receiver) => void onSavedReceiverPress(receiver)}
          />
        </>
      )}
    </PaymentPanel>
  );
};
