import { useState } from 'react';
import { useApi } from '~/api/provider/useApi';
import { assertExists } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { countryToCurrencyCode } from '~/ui/scenes/inputs/shared/countryToCurrencyCode';
import { useFetchAndMapBankDays } from '~/ui/scenes/payments/shared/useFetchAndMapBankDays';
import { AgreementForm } from '../internal/AgreementForm';
import { UnsavedChangesHeader } from '../internal/UnsavedChangesHeader';
import { useSceneTitle } from '../internal/useSceneTitle';
import type { RecurringTransferPayload } from '../recurring/RecurringTransferPayload';
import { RecurringTransferFields } from './RecurringTransferFields';
import { RecurringTransferReceipt } from './RecurringTransferReceipt';
import {
  createRecurringTransferRequest,
  type RecurringTransferFormValues,
} from './recurringTransferValues';
import { useRecurringTransferFormInitialValues } from './useRecurringTransferFormInitialValues';

type Label =
  | `${'create' | 'edit'}RecurringTransferSceneTitle`
  | `editRecurringTransferSuccessReceipt${'Title' | 'Text'}`
  | `unsavedChangesWarningModal${'Title' | 'Text' | 'NoButtonTitle' | 'YesButtonTitle'}`
  | 'submitButtonTitle'
  | 'saveChangesButtonTitle'
  | 'swipeApproveTitle';

const testIds = obtainFunctionalTestElements(SceneType.RECURRING_TRANSFER_CREATE_EDIT);

/** Milliseconds for which the swipe is seen before and after the signature. */
const SNOOZE_TIME = 600;

const RecurringTransfer = ({ route }: SceneProps<RecurringTransferPayload>) => {
  // A new transfer is opened with nothing.
  const payload: RecurringTransferPayload = route.params.payload ?? {};
  const { paymentAgreementCombinedKey } = payload;
  const { labels } = useLabelProvider<Label>();
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.RECURRING_TRANSFER_CREATE_EDIT,
  );
  const formats = useIntl();
  const api = useApi();
  const bankDays = useFetchAndMapBankDays();
  const { initialValues, isLoading, error } = useRecurringTransferFormInitialValues(payload);
  const currencyCode =
    initialValues?.currencyCode || assertExists(countryToCurrencyCode[formats.country]);
  useErrorHandler(error);
  useErrorHandler(bankDays.data ? undefined : bankDays.error);
  useSceneTitle(
    paymentAgreementCombinedKey
      ? labels.editRecurringTransferSceneTitle
      : labels.createRecurringTransferSceneTitle,
  );

  const [question] = useState({
    title: labels.unsavedChangesWarningModalTitle,
    message: labels.unsavedChangesWarningModalText,
    buttonCancel: labels.unsavedChangesWarningModalNoButtonTitle,
    buttonAccept: labels.unsavedChangesWarningModalYesButtonTitle,
  });

  return (
    <SceneBackground navHeaderTop edges={['top']} color={colorScheme.mutedColors.mute1.bg.color}>
      <LoadView loading={isLoading || !bankDays.data}>
        {bankDays.data && (
          <AgreementForm<RecurringTransferFormValues>
            initialValues={initialValues}
            // A second one would pay beside the first, month after month.
            kind={paymentAgreementCombinedKey ? 'change' : 'payment'}
            staysUnsigned={false}
            submitTitle={
              paymentAgreementCombinedKey ? labels.saveChangesButtonTitle : labels.submitButtonTitle
            }
            submitTestID={testIds.confirmationTransferButton}
            scrollTestID={testIds.scrollView}
            swipeTitle={labels.swipeApproveTitle}
            send={(values) => {
              const request = createRecurringTransferRequest(values, formats);
              return paymentAgreementCombinedKey
                ? api.updateRecurringTransfer({ paymentAgreementCombinedKey, ...request })
                : api.createRecurringTransfer(request);
            }}
            signingOptions={{ snoozeTime: SNOOZE_TIME }}
            renderReceipt={(values) =>
              paymentAgreementCombinedKey ? (
                <SimpleActionReceipt
                  icon="checkmark"
                  title={labels.editRecurringTransferSuccessReceiptTitle}
                  message={labels.editRecurringTransferSuccessReceiptText}
                />
              ) : (
                <RecurringTransferReceipt {...{ fields, currencyCode, values }} />
              )
            }
          >
            <UnsavedChangesHeader question={question} />
            <RecurringTransferFields
              {...{ fields, currencyCode }}
              nonBankDays={bankDays.data.nonBankingDays}
            />
          </AgreementForm>
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** Orders a transfer that recurs, or changes one. */
export const RecurringTransferCreateEditScene = sceneConnect(RecurringTransfer, {
  sceneType: SceneType.RECURRING_TRANSFER_CREATE_EDIT,
});
