import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { assertExists } from '~/base/assertExists';
import { readInUtc } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldDatePicker } from '~/ui/components/form/date-picker/FieldDatePicker';
import {
  DirtyCheckDialogResponse,
  useDirtyCheckWarningDialog,
} from '~/ui/components/form/unsaved-changes/useDirtyCheckWarningDialog';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import type {
  PaymentDatePickerPayload,
  PickedPaymentDate,
} from '../shared/PaymentDatePickerPayload';
import {
  initialTranferDateForPaymentSpeedOption,
  speedOptionsToLabels,
} from '../shared/speedOptionDates';
import { disabledDaysFilter, getSpeedForDay } from './dateAndSpeed';
import { SpeedRow } from './SpeedRow';
import { sortAndFilterSpeedOptions } from './sortAndFilterSpeedOptions';

const getInitialValues = ({
  date,
  paymentSpeedConfig,
  moneyTransferPaymentSpeed = paymentSpeedConfig.defaultType,
  disabledBankDays,
}: PaymentDatePickerPayload): PickedPaymentDate => ({
  date: readInUtc(
    date ?? initialTranferDateForPaymentSpeedOption(disabledBankDays, moneyTransferPaymentSpeed),
  ).toDate(),
  moneyTransferPaymentSpeed,
});

const PaymentDatePicker = ({ route: { params } }: SceneProps<PaymentDatePickerPayload>) => {
  const payload = assertExists(params.payload);
  const { disabledBankDays, paymentSpeedConfig, speedOptionLabels } = payload;
  const { generalLabels } = useLabelProvider();
  const [initialValues] = useState(() => getInitialValues(payload));
  const askWhetherToKeep = useDirtyCheckWarningDialog();
  const answer = useSceneAnswer();

  const speeds = sortAndFilterSpeedOptions(paymentSpeedConfig);
  const speedOptions = speeds.map(({ type }) => ({
    ...speedOptionsToLabels(speedOptionLabels)(type),
    value: type,
  }));

  const submit = (picked: PickedPaymentDate) => answer(() => payload.onChange(picked));
  const leave = async (isDirty: boolean | undefined, picked: PickedPaymentDate) => {
    if (isDirty && (await askWhetherToKeep()) === DirtyCheckDialogResponse.SUBMIT) {
      submit(picked);
    } else {
      answer();
    }
  };

  return (
    <Form<PickedPaymentDate> initialValues={initialValues} onSubmit={submit}>
      {({ form, values, dirty, handleSubmit }) => (
        <HubSpokeContainer
          headerTitle={params.title}
          onGoBack={() => leave(dirty, values)}
          titleAccessibilityLabel={generalLabels.accessibilityCalendarLabel}
          accessibilityHint={generalLabels.accessibilityPaymentCalendarHint}
        >
          <ScrollView contentContainerStyle={styles.content}>
            <FieldDatePicker
              id="date"
              mandatoryFieldConfig={payload.mandatoryFieldConfigDate}
              minDate={getBankDay()}
              maxDate={payload.maxDate}
              disabledDays={disabledDaysFilter(disabledBankDays, speeds)}
              onChange={(day) =>
                form.change(
                  'moneyTransferPaymentSpeed',
                  getSpeedForDay(values.moneyTransferPaymentSpeed, day, disabledBankDays),
                )
              }
            />
            {speeds.length > 1 && !payload.internalTransfer && (
              <SpeedRow
                {...payload}
                options={speedOptions}
                speed={values.moneyTransferPaymentSpeed}
                onChange={(speed) =>
                  form.change(
                    'date',
                    initialTranferDateForPaymentSpeedOption(disabledBankDays, speed),
                  )
                }
              />
            )}
          </ScrollView>
          <SceneFooterButton title={generalLabels.submitButtonTitle} onPress={handleSubmit} />
        </HubSpokeContainer>
      )}
    </Form>
  );
};

/** The day on which a payment is made, and its speed: each limits the other. */
export const PaymentDatePickerScene = sceneConnect(PaymentDatePicker, {
  sceneType: SceneType.PAYMENT_DATE_PICKER,
});

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingBottom: 20 } });
