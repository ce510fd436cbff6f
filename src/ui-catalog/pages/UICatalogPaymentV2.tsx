import type { FormApi } from 'final-form';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  useCreditAllowedAccounts,
  useDebitAllowedAccounts,
} from '~/core/accountHolders/usePayableAccounts';
import { Button } from '~/ui/components/buttons/Button';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Form } from '~/ui/components/form/adapter/Form';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { TextComp } from '~/ui/components/text/TextComp';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { getPayload, type PaymentSampleValues } from './payment-v2/getPayload';
import { PanelIndexField, PaymentFields } from './payment-v2/PaymentFields';
import { PaymentOverlay } from './payment-v2/PaymentOverlay';
import { type SlipSample, slipSamples } from './payment-v2/slipSamples';

const { DOMESTIC, PAYMENT_SLIP, FOREIGN, UNDETERMINED } = PaymentTransferType;

export const UICatalogPaymentV2 = () => {
  const [transferType, setTransferType] = useState<PaymentTransferType>(DOMESTIC);
  const [isOpen, setIsOpen] = useState(false);
  const { accounts: payers } = useDebitAllowedAccounts();
  const { accounts: receivers } = useCreditAllowedAccounts();

  const fillIn = (form: FormApi, { accountIndex, values }: SlipSample) => {
    setTransferType(PAYMENT_SLIP);
    form.batch(() => {
      form.change('accountFrom', payers[accountIndex]?.accountCombinedKey);
      for (const [name, value] of Object.entries(values)) {
        form.change(name, value);
      }
    });
  };

  return (
    <Form<PaymentSampleValues> onSubmit={doNothing}>
      {({ form, values }) => {
        const payload = getPayload(values, transferType, receivers);
        const renderSlip = (sample: SlipSample) => (
          <ButtonShy title={sample.title} onPress={() => fillIn(form, sample)} />
        );
        return (
          <View style={styles.page}>
            <ScrollView contentContainerStyle={styles.content}>
              <View style={styles.types}>
                {[DOMESTIC, PAYMENT_SLIP, FOREIGN, UNDETERMINED].map((type) => (
                  <ButtonShy
                    key={type}
                    title={type}
                    type={type === transferType ? 'action' : 'normal'}
                    paddingHorizontal={8}
                    onPress={() => setTransferType(type)}
                  />
                ))}
              </View>
              <PaymentFields payers={payers} receivers={receivers} />
              {renderSlip(slipSamples.plain)}
              <PanelIndexField />
              {renderSlip(slipSamples.withAddress)}
              {renderSlip(slipSamples.withDebitor)}
              <Button title="openPayment" onPress={() => setIsOpen(true)} />
              <TextComp fontSize={10} text="Payload:" />
              <TextComp fontSize={10} text={JSON.stringify(payload, null, 2)} />
            </ScrollView>
            {isOpen && <PaymentOverlay payload={payload} onClose={() => setIsOpen(false)} />}
          </View>
        );
      }}
    </Form>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 10 },
  page: { flex: 1, paddingTop: NAVIGATION_HEIGHT },
  types: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
