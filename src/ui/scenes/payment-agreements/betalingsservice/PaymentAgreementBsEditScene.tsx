import { useState } from 'react';
import { useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { useApi } from '~/api/provider/useApi';
import { useTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { useTarnAccounts } from '~/api/queries/accounts/useTarnAccounts';
import type { NamedBankAccountNumber, TarnAccount } from '~/api/types/accounts';
import type { PaymentAgreementBs } from '~/api/types/paymentAgreements';
import type { SigningBundleReceipt } from '~/api/types/signing';
import { assertExists } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import { LoadView } from '~/ui/components/loading/LoadView';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { AgreementReceipt } from '../internal/AgreementReceipt';

type FormValues = { debitor?: TarnAccount };

/** None if the account has got another name since. */
const useGetBsDebitAccount = (debitor?: NamedBankAccountNumber) => {
  const { data: accountHolders } = useTarnAccountHolders();
  const { data: accounts } = useTarnAccounts(accountHolders?.all);
  return accounts?.find(
    ({ accountClearingNumber, accountName, accountNumber }) =>
      accountClearingNumber === debitor?.clearingNumber &&
      accountName === debitor.accountName &&
      accountNumber === debitor.accountNumber,
  );
};

type SubmitProps = { currentAccount?: TarnAccount; onPress: () => void };

const SubmitButton = ({ currentAccount, onPress }: SubmitProps) => {
  const { labels } = useLabelProvider<'submitButtonTitle'>();
  const { values } = useFormState<FormValues>({ subscription: { values: true } });
  const chosenKey = values.debitor?.accountCombinedKey;
  return (
    <SceneFooterButton
      title={labels.submitButtonTitle}
      backgroundColor={colorScheme.mutedColors.mute1.bg.color}
      // Read anew, the same account is another object.
      disabled={!chosenKey || chosenKey === currentAccount?.accountCombinedKey}
      onPress={onPress}
    />
  );
};

const BsEdit = ({ route }: SceneProps<{ readonly bsAgreement: PaymentAgreementBs }>) => {
  const { paymentAgreementCombinedKey, bsAgreement } = route.params.payload.bsAgreement;
  const { labels } = useLabelProvider<'infoText' | 'receiptSuccessTitle' | 'receiptSuccessText'>();
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.PAYMENT_AGREEMENT_BS_EDIT,
  );
  const api = useApi();
  const currentAccount = useGetBsDebitAccount(bsAgreement.debitor);
  const [saved, setSaved] = useState<{ receipt?: SigningBundleReceipt }>();
  const { isSaving, save } = useSaving<FormValues>({
    kind: 'change',
    send: ({ debitor }) =>
      api.updateBsAgreement({
        debitor: assertExists(debitor).accountCombinedKey,
        paymentAgreementID: paymentAgreementCombinedKey,
      }),
    onSaved: setSaved,
  });
  return (
    <SceneBackground navHeaderTop edges={['top']} color={colorScheme.mutedColors.mute1.bg.color}>
      {saved ? (
        <AgreementReceipt receipt={saved.receipt}>
          <SimpleActionReceipt
            icon="checkmark"
            title={labels.receiptSuccessTitle}
            message={labels.receiptSuccessText}
          />
        </AgreementReceipt>
      ) : (
        <LoadView loading={isSaving} keepChildStaged>
          <Form<FormValues>
            initialValues={{ debitor: currentAccount }}
            initialValuesEqual={(first, second) =>
              first?.debitor?.accountCombinedKey === second?.debitor?.accountCombinedKey
            }
            // The account of today may come after the customer's choice.
            keepDirtyOnReinitialize
            onSubmit={save}
            render={({ handleSubmit }) => (
              <>
                <View style={styles.fields}>
                  <BoxInputSelectAccountField
                    fieldId="debitor"
                    mandatoryFormField={getMandatoryField(fields, 'debitor')}
                    state="debit"
                  />
                </View>
                <InfoTextNote text={labels.infoText} />
                <SubmitButton currentAccount={currentAccount} onPress={() => handleSubmit()} />
              </>
            )}
          />
        </LoadView>
      )}
    </SceneBackground>
  );
};

/** The creditor collects from another account. */
export const PaymentAgreementBsEditScene = sceneConnect(BsEdit, {
  sceneType: SceneType.PAYMENT_AGREEMENT_BS_EDIT,
});

const styles = StyleSheet.create({ fields: { flex: 1, paddingTop: 20 } });
