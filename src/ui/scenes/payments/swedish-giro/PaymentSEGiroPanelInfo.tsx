import { useForm } from 'react-final-form';
import { StyleSheet } from 'react-native';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ScannerType } from '~/ui/scenes/payments/giro-scanner/GiroScannerRequest';
import { PanelButtonScanner } from '~/ui/scenes/payments/giro-scanner/PanelButtonScanner';
import { useGiroScannerScene } from '~/ui/scenes/payments/giro-scanner/useGiroScannerScene';
import { useIsGiroScannerSupported } from '~/ui/scenes/payments/giro-scanner/useIsGiroScannerSupported';
import { PanelButtonTextField } from '~/ui/scenes/payments/internal/PanelButtonTextField';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentVerificationMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentVerificationMandatoryFormFields';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import { getInfoInputOption, InfoInputOptionsSE } from './infoInput';
import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  currentIndex: number;
  /** The payment of an e-invoice, whose own message may be longer than one that is typed. */
  isInvoice: boolean;
};

const OCR_PATTERN = '\\d{2,25}';

const useReference = () => {
  const { getValue } = useFormValues();
  const oCR = getValue('oCR') as string | undefined;
  const advisText = getValue('advisText') as string | undefined;
  return { oCR, advisText, option: getInfoInputOption({ oCR, advisText }) };
};

/** What the receiver knows the payment by: the reference on the bill, or else a message. */
export const PaymentSEGiroPanelInfo = ({
  panel,
  isEnabled,
  onComplete,
  currentIndex,
  isInvoice,
}: Props) => {
  const labels = usePaymentLabels();
  const fields = usePaymentVerificationMandatoryFormFields();
  const [ocrField, messageField] = [
    getMandatoryField(fields, 'oCR'),
    getMandatoryField(fields, 'advisText'),
  ];
  const form = useForm<PaymentSEGiroFormValues>('PaymentSEGiroPanelInfo');
  const { isSupported: isScannerSupported } = useIsGiroScannerSupported();
  const { openScanner } = useGiroScannerScene();
  const { oCR, advisText, option } = useReference();
  const { OCR, ADVIS_TEXT, UNDETERMINED } = InfoInputOptionsSE;

  const headerRows = {
    [OCR]: [{ label: ocrField.label, value: oCR }],
    [ADVIS_TEXT]: [{ label: messageField.label, value: advisText }],
    [UNDETERMINED]: [ocrField, messageField].map(({ label }) => ({
      label: `${label} *`,
      value: '-',
    })),
  }[option];

  const completeWithout = (other: 'oCR' | 'advisText') => {
    form.change(other, undefined);
    onComplete();
  };
  const scan = async () => {
    const { fullResult } = await openScanner({
      isGiroScannerSupported: true,
      scannerType: ScannerType.REG_EX,
      regExPattern: OCR_PATTERN,
    });
    form.change('oCR', fullResult);
    completeWithout('advisText');
  };

  const buttonProps = { colorPairBrandVariation: colorScheme.commonColors.payment };
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={panel.index === currentIndex ? undefined : headerRows}
    >
      <PaymentPanelTitle title={labels.panelHeaderSEGiroInfo} />
      <PanelButtonTextField
        {...buttonProps}
        title={ocrField.label}
        sceneTitle={ocrField.label}
        selected={option === OCR}
        disableFieldStandIn={option !== OCR}
        autoFocus
        fields={[
          {
            id: 'oCR',
            mandatoryFieldConfig: ocrField,
            keyboardType: 'number-pad',
            showClearButton: true,
            hideRequiredAsterisk: true,
            onChangeValue: () => completeWithout('advisText'),
          },
        ]}
      />
      {isScannerSupported && (
        // The customer may leave the scanner without an answer.
        <PanelButtonScanner
          buttonLabel={labels.ocrScannerButtonLabel}
          onPress={() => void scan()}
        />
      )}
      <TextPlain
        text={labels.ocrAdvisTextSeperator}
        color={colorScheme.commonColors.payment.fg.color}
        style={styles.separator}
      />
      <PanelButtonTextField
        {...buttonProps}
        title={messageField.label}
        sceneTitle={messageField.label}
        selected={option === ADVIS_TEXT}
        disableFieldStandIn={option !== ADVIS_TEXT || isInvoice}
        fields={[
          {
            id: 'advisText',
            mandatoryFieldConfig: messageField,
            showClearButton: true,
            hideRequiredAsterisk: true,
            onChangeValue: () => completeWithout('oCR'),
          },
        ]}
      />
    </PaymentPanel>
  );
};

const styles = StyleSheet.create({ separator: { textAlign: 'center', marginVertical: 14 } });
