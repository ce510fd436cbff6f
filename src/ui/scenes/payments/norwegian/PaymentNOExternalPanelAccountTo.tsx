import { useForm } from 'react-final-form';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import { ReceiverType } from '~/api/types/receivers';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { FieldStandIn } from '~/ui/components/form/fields/FieldStandIn';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  useExternalHeaderRowsNO,
  useSavedReceiverHeaderRowsNO,
} from '~/ui/scenes/payments/account-to/receiverHeaderRows';
import { clearFields } from '~/ui/scenes/payments/internal/clearFields';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { SavedReceiversView } from '~/ui/scenes/payments/receivers/SavedReceiversView';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { useAccountNumberMandatoryFields } from '~/ui/scenes/payments/shared/useAccountNumberMandatoryFields';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import { validateKidFromFormats } from './kidCheck';
import { PanelButtonNOExternal } from './PanelButtonNOExternal';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';
import { useSavedReceiverNO } from './useSavedReceiverNO';

const { EXTERNAL_ACCOUNT, SAVED_RECEIVERS, UNDETERMINED } = PaymentDomesticTransferType;

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  domesticTransferType: PaymentDomesticTransferType;
  setDomesticTransferType: (type: PaymentDomesticTransferType) => void;
  validateAccountNumberResult?: ValidateAccountNumberResult;
  setValidateAccountNumberResult: (result: ValidateAccountNumberResult | undefined) => void;
  isEdit: boolean;
};

const useHeaderRows = (
  domesticTransferType: PaymentDomesticTransferType,
  registeredName: string | undefined,
) => {
  const giroNumber = useFormField<string>('giroNumberNO').value;
  const name = useFormField<string>('name').value;
  const getExternalRows = useExternalHeaderRowsNO();
  const getSavedReceiverRows = useSavedReceiverHeaderRowsNO();
  if (!giroNumber) {
    return undefined;
  }
  switch (domesticTransferType) {
    case EXTERNAL_ACCOUNT:
      return getExternalRows(giroNumber, registeredName);
    case SAVED_RECEIVERS:
      return getSavedReceiverRows(giroNumber, name);
    default:
      return [];
  }
};

/** Who is paid: any Norwegian account that is typed, or a saved receiver. */
export const PaymentNOExternalPanelAccountTo = ({
  panel,
  isEnabled,
  onComplete,
  domesticTransferType,
  setDomesticTransferType,
  validateAccountNumberResult,
  setValidateAccountNumberResult,
  isEdit,
}: Props) => {
  const labels = usePaymentLabels();
  const fields = useAccountNumberMandatoryFields();
  const form = useForm<PaymentNOExternalFormValues>('PaymentNOExternalPanelAccountTo');
  const receiverId = useFormField<number>('receiverId').value;

  const complete = (result: ValidateAccountNumberResult | undefined) => {
    setValidateAccountNumberResult(result);
    onComplete();
  };
  /** Who only corrects the number keeps the KID, unless this receiver can't have issued it. */
  const takeTyped = (result: ValidateAccountNumberResult | undefined) => {
    const { kid = '' } = form.getState().values;
    if (result?.isKidRequired) {
      form.change('advisText', undefined);
    }
    if (!result?.isKidRequired || !validateKidFromFormats(kid, result.kidFormats ?? [])) {
      form.change('kid', undefined);
    }
    complete(result);
  };
  const chooseReceiver = useSavedReceiverNO({
    isEdit,
    onChosen: (result) => {
      setDomesticTransferType(SAVED_RECEIVERS);
      complete(result);
    },
  });
  const clearReceiver = () => {
    setDomesticTransferType(UNDETERMINED);
    setValidateAccountNumberResult(undefined);
    clearFields(form, ['giroNumberNO', 'name', 'receiverId', 'kid']);
  };
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={useHeaderRows(domesticTransferType, validateAccountNumberResult?.name)}
    >
      <FieldStandIn
        id="giroNumberNO"
        mandatoryFieldConfig={getMandatoryField(fields, 'giroNumberNO')}
      />
      <PaymentPanelTitle title={labels.accountTo} />
      <PanelButtonNOExternal
        domesticTransferType={domesticTransferType}
        setDomesticTransferType={setDomesticTransferType}
        validateAccountNumberResult={validateAccountNumberResult}
        onChange={takeTyped}
        editFuturePaymentMode={isEdit}
      />
      <PaymentPanelTitle title={labels.accountToExternalTab} />
      <SavedReceiversView
        receiverType={ReceiverType.GIRO_PAYMENT}
        receiverId={receiverId}
        isSavedReceiver={domesticTransferType === SAVED_RECEIVERS}
        onReceiverSelected={chooseReceiver}
        onHeldReceiverDeleted={clearReceiver}
      />
    </PaymentPanel>
  );
};
