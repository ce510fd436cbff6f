import { useForm } from 'react-final-form';
import { StyleSheet } from 'react-native';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getMandatoryFormFieldKid } from '~/ui/scenes/payments/internal/getMandatoryFormFieldKid';
import { PanelButtonTextField } from '~/ui/scenes/payments/internal/PanelButtonTextField';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentVerificationMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentVerificationMandatoryFormFields';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import { getInfoHeaderRows, getInfoInputs } from './infoInputs';
import { validateKidFromFormats } from './kidCheck';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  currentIndex: number;
  validateAccountNumberResult?: ValidateAccountNumberResult;
  isEdit: boolean;
};

/** What the receiver knows the payment by: a KID, or else a message. */
export const PaymentNOExternalPanelInfo = ({
  panel,
  isEnabled,
  onComplete,
  currentIndex,
  validateAccountNumberResult: receiver,
  isEdit,
}: Props) => {
  const { kidAdvisTextSeperator, panelHeaderNOExternalInfo } = usePaymentLabels();
  const { labels } = useLabelProvider<'invalidKidText'>(SceneType.PAYMENT_VERIFICATION);
  const fields = usePaymentVerificationMandatoryFormFields();
  const kidField = getMandatoryFormFieldKid(
    getMandatoryField(fields, 'kid'),
    receiver?.isKidRequired,
  );
  const advisTextField = getMandatoryField(fields, 'advisText');
  const form = useForm<PaymentNOExternalFormValues>('PaymentNOExternalPanelInfo');
  const kid = useFormField<string>('kid').value;
  const advisText = useFormField<string>('advisText').value;
  const { hasKid, hasAdvisText } = getInfoInputs(receiver, isEdit);

  const completeWithout = (other: 'kid' | 'advisText') => {
    form.change(other, undefined);
    onComplete();
  };
  const { payment } = colorScheme.commonColors;
  const buttonProps = {
    colorPairBrandVariation: payment,
    bgVariation: 'variation2',
    autoFocus: true,
  } as const;
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={
        panel.index === currentIndex
          ? undefined
          : getInfoHeaderRows(
              receiver,
              { label: kidField.label, value: kid },
              { label: advisTextField.label, value: advisText },
            )
      }
    >
      <PaymentPanelTitle title={panelHeaderNOExternalInfo} />
      {hasKid && (
        <PanelButtonTextField
          {...buttonProps}
          title={kidField.label}
          sceneTitle={kidField.label}
          selected={Boolean(kid) && !advisText}
          fields={[
            {
              id: 'kid',
              mandatoryFieldConfig: kidField,
              keyboardType: 'numbers-and-punctuation',
              showClearButton: true,
              validate: (typed = '') =>
                validateKidFromFormats(typed, receiver?.kidFormats ?? [])
                  ? undefined
                  : labels.invalidKidText,
              onChangeValue: () => completeWithout('advisText'),
            },
          ]}
        />
      )}
      {hasKid && hasAdvisText && (
        <TextPlain text={kidAdvisTextSeperator} color={payment.fg.color} style={styles.separator} />
      )}
      {hasAdvisText && (
        <PanelButtonTextField
          {...buttonProps}
          title={advisTextField.label}
          sceneTitle={advisTextField.label}
          selected={Boolean(advisText)}
          // A message may be required, but not beside a KID.
          disableFieldStandIn={Boolean(kid) && !advisText}
          fields={[
            {
              id: 'advisText',
              mandatoryFieldConfig: advisTextField,
              showClearButton: true,
              onChangeValue: () => completeWithout('kid'),
            },
          ]}
        />
      )}
    </PaymentPanel>
  );
};

const styles = StyleSheet.create({ separator: { textAlign: 'center', marginVertical: 14 } });
