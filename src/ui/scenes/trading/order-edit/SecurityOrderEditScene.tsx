import { useState } from 'react';
import { useFormState } from 'react-final-form';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useApi } from '~/api/provider/useApi';
import { useSecurityOrderDetails } from '~/api/queries/custody/useSecurityOrderDetails';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { useReadAnew } from '~/api/queries/readAnew';
import type { SecurityOrderDetails } from '~/api/types/custody';
import type { RootState } from '~/app/store/rootReducer';
import { toDateTimeString } from '~/base/helpers/dates';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { FieldAmountInputListRow } from '~/ui/components/form/fields/FieldAmountInputListRow';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useFetchAndMapBankDays } from '~/ui/scenes/payments/shared/useFetchAndMapBankDays';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { PRICE_DECIMALS } from '../internal/formatPriceWithCode';

export type SecurityOrderEditPayload = { readonly tradeOrderCombinedKey: string };

type FormValues = { expiryDate: string | Date; limit: number; quantity: number; value?: number };

const toFormValues = (order: SecurityOrderDetails, today: string): FormValues => ({
  expiryDate: order.expirationDate ?? today,
  limit: order.limitPrice?.amount?.decimalValue ?? 0,
  quantity: order.quantity?.decimalValue ?? 0,
  value: order.tradeAmount?.amount?.decimalValue,
});

const useOrderSaving = (tradeOrderCombinedKey: string) => {
  const api = useApi();
  const { navigateOverlayRequest } = useAppNavigation();
  const { labels } = useLabelProvider<
    'receiptSuccessTitle' | 'receiptSuccessText' | 'receiptSuccessButtonLabel'
  >();
  return useSaving<FormValues>({
    send: (values) => api.editSecurity({ ...values, tradeOrderCombinedKey }),
    onSaved: ({ close }) => {
      // Whoever goes back from the receipt must not change the order that the new one has replaced.
      close();
      navigateOverlayRequest(
        SceneProcedures.SimpleActionReceipt({
          icon: 'checkmark',
          title: labels.receiptSuccessTitle,
          message: labels.receiptSuccessText,
          buttonLabel: labels.receiptSuccessButtonLabel,
        }),
      );
    },
  });
};

const subscription = { hasValidationErrors: true, pristine: true };

const SubmitButton = ({ onPress }: { onPress: () => void }) => {
  const { labels } = useLabelProvider<'submitButtonTitle'>();
  const { hasValidationErrors, pristine } = useFormState({ subscription });
  return (
    <SceneFooterButton
      title={labels.submitButtonTitle}
      disabled={hasValidationErrors || pristine}
      onPress={onPress}
    />
  );
};

/** Pieces are ordered whole, unless the order itself is for a part of one. */
const countDecimals = (quantity: number) => String(quantity).split('.')[1]?.length ?? 0;

type OrderFormProps = {
  order: SecurityOrderDetails;
  closedDays: readonly Date[];
  onSave: (values: FormValues) => void;
};

const OrderForm = ({ order, closedDays, onSave }: OrderFormProps) => {
  const fields = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.SECURITY_ORDER_EDIT),
  );
  const [today] = useState(() => getBankDay());
  const initialValues = toFormValues(order, today);
  const { quantity, value } = initialValues;
  return (
    <Form<FormValues>
      // Of an order carried out in part meanwhile, only the rest is left to be changed.
      initialValues={initialValues}
      keepDirtyOnReinitialize
      onSubmit={onSave}
      render={({ handleSubmit }) => (
        <>
          <ScrollView style={styles.fill} contentContainerStyle={styles.form}>
            <BoxInputDatePickerField
              id="expiryDate"
              mandatoryFieldConfig={getMandatoryField(fields, 'expiryDate')}
              minDate={today}
              disabledDays={closedDays.map(toDateTimeString)}
            />
            <FieldAmountInputListRow
              id="limit"
              mandatoryFieldConfig={getMandatoryField(fields, 'limitPrice')}
              currencyCode={order.limitPrice?.currencyCode ?? order.currency}
              maximumFractionDigits={PRICE_DECIMALS}
            />
            {!value && (
              <FieldAmountInputListRow
                id="quantity"
                mandatoryFieldConfig={getMandatoryField(fields, 'quantity')}
                maximumFractionDigits={countDecimals(quantity)}
              />
            )}
            {value !== undefined && (
              <FieldAmountInputListRow
                id="value"
                mandatoryFieldConfig={getMandatoryField(fields, 'value')}
                currencyCode={order.tradeAmount?.currencyCode}
                maximumFractionDigits={PRICE_DECIMALS}
              />
            )}
          </ScrollView>
          <SubmitButton onPress={() => handleSubmit()} />
        </>
      )}
    />
  );
};

/** Changes an order that waits for its price. Without its details there is no form: it would send zeros. */
const SecurityOrderEdit = ({ route }: SceneProps<SecurityOrderEditPayload>) => {
  const { tradeOrderCombinedKey } = route.params.payload;
  const order = useSecurityOrderDetails({ tradeOrderCombinedKey }, useReadAnew());
  const bankDays = useFetchAndMapBankDays();
  useErrorHandler(order.data ? undefined : order.error, NAVIGATE_BACK_ERROR_CONFIG);
  useErrorHandler(bankDays.data ? undefined : bankDays.error);
  const { isSaving, save } = useOrderSaving(tradeOrderCombinedKey);
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <LoadView
        loading={!order.data || !bankDays.data || isSaving}
        keepChildStaged
        style={styles.fill}
      >
        {order.data && bankDays.data && (
          <OrderForm order={order.data} closedDays={bankDays.data.nonBankingDays} onSave={save} />
        )}
      </LoadView>
    </SceneBackground>
  );
};

export const SecurityOrderEditScene = sceneConnect(SecurityOrderEdit, {
  sceneType: SceneType.SECURITY_ORDER_EDIT,
});

const styles = StyleSheet.create({ fill: { flex: 1 }, form: { paddingTop: 20 } });
