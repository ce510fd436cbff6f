import { useState } from 'react';
import { useListEinvoiceAgreements } from '~/api/queries/eInvoices/useListEinvoiceAgreements';
import { useUpdateEInvoiceAgreement } from '~/api/queries/eInvoices/useUpdateEInvoiceAgreement';
import { useReadAnew } from '~/api/queries/readAnew';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { EFakturaContactForm, type EFakturaContactValues } from './EFakturaContactForm';
import { EFakturaReceipt } from './EFakturaReceipt';

export type EFakturaEditPayload = { readonly selfServiceAgreement: string };

const useInitialValues = (selfServiceAgreement: string): EFakturaContactValues | undefined => {
  const { data, error } = useListEinvoiceAgreements(
    { agreements: [selfServiceAgreement] },
    useReadAnew(),
  );
  useErrorHandler(data ? undefined : error);
  const receiver = data?.agreements?.find(
    ({ agreementCombinedKey }) => agreementCombinedKey === selfServiceAgreement,
  )?.receiver;
  return (
    data && {
      emailAddress: receiver?.emailAddress,
      mobileNumber: receiver?.phone,
      emailNotifications: receiver?.notification?.isEmailOnDelivery ?? false,
    }
  );
};

const EFakturaAgreementEdit = ({ route }: SceneProps<EFakturaEditPayload>) => {
  const { selfServiceAgreement } = route.params.payload;
  const { labels } = useLabelProvider<'editConfirmationBody'>();
  const { mutateAsync: updateAgreement } = useUpdateEInvoiceAgreement();
  const [isDone, setIsDone] = useState(false);
  const initialValues = useInitialValues(selfServiceAgreement);
  const { isSaving, save } = useSaving<EFakturaContactValues>({
    kind: 'setting',
    errorConfig: NAVIGATE_TO_POST_COMPANY_SELECTOR,
    // What isn't sent stays as it was: an emptied field must be.
    send: async ({ emailAddress = '', mobileNumber = '', emailNotifications = false }) => {
      await updateAgreement({
        agreementCombinedKey: selfServiceAgreement,
        emailAddress,
        mobileNumber,
        emailNotifications,
      });
      return undefined;
    },
    onSaved: () => setIsDone(true),
  });
  return (
    <SceneBackground navHeaderTop>
      {!isDone && (
        <LoadView loading={!initialValues}>
          {initialValues && (
            <EFakturaContactForm
              sceneType={SceneType.EFAKTURA_AGREEMENT_EDIT}
              initialValues={initialValues}
              isSaving={isSaving}
              onSubmit={save}
            />
          )}
        </LoadView>
      )}
      <EFakturaReceipt showReceipt={isDone} successTitle={labels.editConfirmationBody} />
    </SceneBackground>
  );
};

/** The customer wants to be told of e-invoices elsewhere. */
export const EFakturaAgreementEditScene = sceneConnect(EFakturaAgreementEdit, {
  sceneType: SceneType.EFAKTURA_AGREEMENT_EDIT,
});
