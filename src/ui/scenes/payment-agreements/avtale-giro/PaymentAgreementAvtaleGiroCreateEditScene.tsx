import { useApi } from '~/api/provider/useApi';
import { usePaymentAgreementsDetails } from '~/api/queries/paymentAgreements/usePaymentAgreementsDetails';
import { useReadAnew } from '~/api/queries/readAnew';
import type { PaymentAgreementKeyPayload } from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { getWholeAccountNumberNO } from '~/content/formatting/getWholeAccountNumberNO';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useSceneTitle } from '../internal/useSceneTitle';
import { cleanAccountNumberAndClearningNumberFromAccountNumberNO } from '../shared/cleanAccountNumberNO';
import { AvtaleGiroForm, type AvtaleGiroFormValues } from './AvtaleGiroForm';

const AvtaleGiroCreate = () => {
  const api = useApi();
  return (
    <AvtaleGiroForm
      send={(terms, accountNumber) => {
        const { accountNumberCleaned, clearingNumberCleaned } =
          cleanAccountNumberAndClearningNumberFromAccountNumberNO(accountNumber);
        return api.createAvtalegiroPaymentAgreement({
          ...terms,
          creditor: { accountNumber: accountNumberCleaned, clearingNumber: clearingNumberCleaned },
        });
      }}
    />
  );
};

const useInitialValues = (paymentAgreementCombinedKey: string) => {
  const { data, error } = usePaymentAgreementsDetails(
    { paymentAgreementCombinedKey },
    useReadAnew(),
  );
  useErrorHandler(data ? undefined : error);
  const { accounts } = useDebitAllowedAccounts();
  const details = data?.avtaleGiroAgreementDetails;
  const debitor = accounts?.find(
    ({ accountCombinedKey }) => accountCombinedKey === details?.account,
  );
  if (!details || !accounts) {
    return undefined;
  }
  const { creditor, kid, amountLimit, ownText, notifications } = details;
  return {
    // An account that can't pay any more has to be replaced.
    ...(debitor && { debitor }),
    accountNumber: creditor?.accountNumber
      ? getWholeAccountNumberNO(creditor.accountNumber, creditor.clearingNumber)
      : '',
    kid: kid ?? '',
    amountLimit: String(amountLimit ?? ''),
    ownText: ownText ?? '',
    notifications,
  } as AvtaleGiroFormValues;
};

const AvtaleGiroEdit = ({ paymentAgreementCombinedKey }: PaymentAgreementKeyPayload) => {
  const api = useApi();
  const initialValues = useInitialValues(paymentAgreementCombinedKey);
  return (
    // Without its terms, an update would take away the KID and the limit.
    <LoadView loading={!initialValues}>
      {initialValues && (
        <AvtaleGiroForm
          initialValues={initialValues}
          send={(terms) => api.updateAvtalegiroAgreement({ ...terms, paymentAgreementCombinedKey })}
        />
      )}
    </LoadView>
  );
};

const AvtaleGiroCreateEdit = ({ route }: SceneProps<Partial<PaymentAgreementKeyPayload>>) => {
  // A new agreement is opened with nothing.
  const { paymentAgreementCombinedKey } = route.params.payload ?? {};
  const { labels } = useLabelProvider<`sceneTitle${'Create' | 'Edit'}`>();
  useSceneTitle(paymentAgreementCombinedKey ? labels.sceneTitleEdit : labels.sceneTitleCreate);
  return (
    <SceneBackground navHeaderTop edges={['top']} color={colorScheme.mutedColors.mute1.bg.color}>
      {paymentAgreementCombinedKey ? (
        <AvtaleGiroEdit paymentAgreementCombinedKey={paymentAgreementCombinedKey} />
      ) : (
        <AvtaleGiroCreate />
      )}
    </SceneBackground>
  );
};

/** A Norwegian customer lets a creditor collect its bills, or changes the terms. */
export const PaymentAgreementAvtaleGiroCreateEditScene = sceneConnect(AvtaleGiroCreateEdit, {
  sceneType: SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
});
