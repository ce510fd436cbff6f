import { useQueryClient } from '@tanstack/react-query';
import { useCreateEinvoiceAgreement } from '~/api/queries/eInvoices/useCreateEinvoiceAgreement';
import { listEinvoiceAgreementsQueryCategory } from '~/api/queries/eInvoices/useListEinvoiceAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { EFakturaContactForm, type EFakturaContactValues } from './EFakturaContactForm';

export type EFakturaSignupPayload = { readonly selfServiceAgreement: string };

const EFakturaAgreementSignup = ({ route }: SceneProps<EFakturaSignupPayload>) => {
  const { selfServiceAgreement } = route.params.payload;
  const { mutateAsync: createAgreement } = useCreateEinvoiceAgreement();
  const queryClient = useQueryClient();
  const { isSaving, save } = useSaving<EFakturaContactValues>({
    kind: 'setting',
    errorConfig: NO_ACTION_ERROR_CONFIG,
    send: async (values) => {
      await createAgreement({ agreementCombinedKey: selfServiceAgreement, ...values });
      void queryClient.invalidateQueries({ queryKey: [listEinvoiceAgreementsQueryCategory] });
      return undefined;
    },
  });
  return (
    <SceneBackground navHeaderTop>
      <EFakturaContactForm
        sceneType={SceneType.EFAKTURA_AGREEMENT_SIGNUP}
        isSaving={isSaving}
        onSubmit={save}
      />
    </SceneBackground>
  );
};

/** The customer wants e-invoices from everybody that sends them. */
export const EFakturaAgreementSignupScene = sceneConnect(EFakturaAgreementSignup, {
  sceneType: SceneType.EFAKTURA_AGREEMENT_SIGNUP,
});
