import { useForm } from 'react-final-form';
import { isGiroSystemTypeSE } from '~/api/guards/giroGuards';
import type { GiroSystemTypeSE } from '~/api/types/enums';
import { type Receiver, ReceiverType } from '~/api/types/receivers';
import { formatSwedishGiroNumber } from '~/content/formatting/formatSwedishGiroNumber';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { FieldStandIn } from '~/ui/components/form/fields/FieldStandIn';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { useIsGiroScannerSupported } from '~/ui/scenes/payments/giro-scanner/useIsGiroScannerSupported';
import { clearFields } from '~/ui/scenes/payments/internal/clearFields';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { SavedReceiversWithHeading } from '~/ui/scenes/payments/receivers/SavedReceiversWithHeading';
import { PaymentSEGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import { useGiroNumberField } from './giroNumberRules';
import { PanelButtonSEGiroReceiver } from './PanelButtonSEGiroReceiver';
import { PanelButtonSEGiroScanner } from './PanelButtonSEGiroScanner';
import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';
import { useCreditorName } from './useCreditorName';
import { type GiroReceiverProps, useGiroReceiver } from './useGiroReceiver';

type Props = GiroReceiverProps & {
  panel: PanelRecord;
  isEnabled: boolean;
  payloadType?: PaymentPayloadType;
};

const useHeaderRows = (giroType?: GiroSystemTypeSE, giroNumber?: string, name?: string) => {
  const { accountToShort: label } = usePaymentLabels();
  const { creditorName } = useCreditorName(giroType, giroNumber);
  if (!giroType || !giroNumber) {
    return undefined;
  }
  const number = {
    value: formatSwedishGiroNumber(giroNumber, giroType),
    numeric: true,
    subtleValue: true,
  };
  if (name) {
    return [{ label, value: name }, { value: creditorName, subtleValue: true }, number];
  }
  return creditorName ? [{ label, value: creditorName }, number] : [{ label, ...number }];
};

/** Whose giro number is paid to. */
export const PaymentSEGiroPanelReceiver = ({
  panel,
  isEnabled,
  payloadType,
  ...receiverProps
}: Props) => {
  const labels = usePaymentLabels();
  const { getValue } = useFormValues();
  const { isSupported: isScannerSupported } = useIsGiroScannerSupported();
  const form = useForm<PaymentSEGiroFormValues>('PaymentSEGiroPanelReceiver');
  const takeReceiver = useGiroReceiver(receiverProps);
  const dispatchError = useDispatchError();
  const giroType = getValue('giroType') as GiroSystemTypeSE | undefined;
  const { mandatoryFieldConfig } = useGiroNumberField(giroType);
  const { SAVED_RECEIVERS, UNDETERMINED } = PaymentSEGiroTransferType;
  const headerRows = useHeaderRows(
    giroType,
    getValue('giroNumber') as string | undefined,
    getValue('name') as string | undefined,
  );

  const chooseReceiver = ({ id, name, giroPayment }: Receiver) => {
    const { giroNumber, giroType: savedType, ocr, advisText } = giroPayment?.giroData ?? {};
    if (isGiroSystemTypeSE(savedType)) {
      const reference = { oCR: ocr, advisText };
      takeReceiver({ giroType: savedType, giroNumber, name, receiverId: id, ...reference });
    } else {
      dispatchError(new Error('A saved receiver has no Swedish giro type'), NO_ACTION_ERROR_CONFIG);
    }
  };

  const clearReceiver = () => {
    receiverProps.setPaymentSEGiroTransferType(UNDETERMINED);
    clearFields(form, ['giroNumber', 'name', 'receiverId', 'oCR', 'advisText']);
  };

  return (
    <PaymentPanel panel={panel} isEnabled={isEnabled} headerRows={headerRows}>
      {/* Of a payment to come the number can't be changed: however the bank writes it, it is right. */}
      {payloadType !== PaymentPayloadType.EDIT_FUTURE && (
        <>
          <FieldStandIn id="giroNumber" mandatoryFieldConfig={mandatoryFieldConfig} />
          <PaymentPanelTitle title={labels.giroReceiver} />
          <PanelButtonSEGiroReceiver {...receiverProps} />
          {isScannerSupported && <PanelButtonSEGiroScanner {...receiverProps} />}
          <SavedReceiversWithHeading
            receiverType={ReceiverType.GIRO_PAYMENT}
            isSavedReceiver={receiverProps.paymentSEGiroTransferType === SAVED_RECEIVERS}
            onReceiverSelected={chooseReceiver}
            onHeldReceiverDeleted={clearReceiver}
          />
        </>
      )}
    </PaymentPanel>
  );
};
