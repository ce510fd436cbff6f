import { useApi } from '~/api/provider/useApi';
import { usePaymentAgreementsDetails } from '~/api/queries/paymentAgreements/usePaymentAgreementsDetails';
import { useReadAnew } from '~/api/queries/readAnew';
import type { PaymentAgreementKeyPayload } from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useSceneTitle } from '../internal/useSceneTitle';
import { AutoGiroForm, AutoGiroFormMode } from './AutoGiroForm';

const PaymentAgreementAutoGiroCreate = () => {
  const api = useApi();
  return (
    <AutoGiroForm
      autoGiroFormMode={AutoGiroFormMode.CREATE}
      send={({ debitor, bgNumber, payeeNumber }) => {
        const debitorPaymentNumber = payeeNumber?.trim();
        return api.createAutogiroAgreement({
          accountCombinedKey: debitor.accountCombinedKey,
          bgNumber: bgNumber.trim(),
          ...(debitorPaymentNumber && { debitorPaymentNumber }),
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
  const details = data?.autoGiroAgreementDetails;
  const { account: debitor, isLoading } = useTarnAccount(details?.account ?? '');
  if (!details || isLoading) {
    return undefined;
  }
  // An account that the customer has no more has to be replaced.
  return { bgNumber: keepDigits(details.creditorGiroNumber ?? ''), ...(debitor && { debitor }) };
};

const PaymentAgreementAutoGiroEdit = ({
  paymentAgreementCombinedKey,
}: PaymentAgreementKeyPayload) => {
  const api = useApi();
  const initialValues = useInitialValues(paymentAgreementCombinedKey);
  return (
    <LoadView loading={!initialValues}>
      {initialValues && (
        <AutoGiroForm
          autoGiroFormMode={AutoGiroFormMode.EDIT}
          initialValues={initialValues}
          send={({ debitor }) =>
            api.updateAutogiroAgreement({
              accountCombinedKey: debitor.accountCombinedKey,
              paymentAgreementCombinedKey,
            })
          }
        />
      )}
    </LoadView>
  );
};

const AutoGiroCreateEdit = ({ route }: SceneProps<Partial<PaymentAgreementKeyPayload>>) => {
  // A new agreement is opened with nothing.
  const { paymentAgreementCombinedKey } = route.params.payload ?? {};
  const { labels } = useLabelProvider<`sceneTitle${'Create' | 'Edit'}`>();
  useSceneTitle(paymentAgreementCombinedKey ? labels.sceneTitleEdit : labels.sceneTitleCreate);
  return (
    <SceneBackground navHeaderTop edges={['top']} color={colorScheme.mutedColors.mute1.bg.color}>
      {paymentAgreementCombinedKey ? (
        <PaymentAgreementAutoGiroEdit paymentAgreementCombinedKey={paymentAgreementCombinedKey} />
      ) : (
        <PaymentAgreementAutoGiroCreate />
      )}
    </SceneBackground>
  );
};

/** A Swedish customer lets a creditor collect its bills, or has them paid from another account. */
export const PaymentAgreementAutoGiroCreateEditScene = sceneConnect(AutoGiroCreateEdit, {
  sceneType: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
});
