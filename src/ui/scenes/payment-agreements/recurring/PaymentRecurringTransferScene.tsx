import { useSelector } from 'react-redux';
import { useListPaymentAgreements } from '~/api/queries/paymentAgreements/useListPaymentAgreements';
import { PaymentAgreementType } from '~/api/types/enums';
import type { PaymentAgreementRecurringTransfer } from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { PaymentAgreementSections } from '../internal/PaymentAgreementSections';
import { RecurringTransferItem } from './RecurringTransferItem';
import {
  type RecurringAgreement,
  useRecurringTransferContextMenu,
} from './useRecurringTransferContextMenu';

const paymentAgreementTypes = [
  PaymentAgreementType.RECURRING_TRANSFER,
  PaymentAgreementType.REPEATING_PENSION,
];

const useOpenAgreement = () => {
  const { navigateOverlayRequest } = useAppNavigation();
  return {
    onShowDetails: ({ type, paymentAgreementCombinedKey }: RecurringAgreement) => {
      const getScene =
        type === PaymentAgreementType.RECURRING_TRANSFER
          ? SceneProcedures.paymentReccuringTransferDetailScene
          : SceneProcedures.paymentRepeatingPensionDetailScene;
      navigateOverlayRequest(getScene({ paymentAgreementCombinedKey }));
    },
    onEditTransfer: ({
      paymentAgreementCombinedKey,
      recurringTransfer,
    }: PaymentAgreementRecurringTransfer) =>
      navigateOverlayRequest(
        SceneProcedures.recurringTransferCreateScene({
          nextPaymentDate: recurringTransfer.nextPaymentDate,
          paymentAgreementCombinedKey,
        }),
      ),
  };
};

const PaymentRecurringTransfer = () => {
  const { labels } = useLabelProvider<'noRecurringPayments'>();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, isFetching, error } = useListPaymentAgreements({
    agreements,
    filter: { paymentAgreementTypes },
  });
  const handlers = useOpenAgreement();
  const { isEnding, openContextMenu } = useRecurringTransferContextMenu(handlers);
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isFetching || isEnding} keepChildStaged>
        <PaymentAgreementSections
          agreements={data ?? []}
          emptyText={labels.noRecurringPayments}
          error={data ? undefined : error}
          errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
          renderAgreement={(agreement) =>
            agreement.type === PaymentAgreementType.RECURRING_TRANSFER ||
            agreement.type === PaymentAgreementType.REPEATING_PENSION ? (
              <RecurringTransferItem
                agreement={agreement}
                onShowDetails={handlers.onShowDetails}
                onContextMenuPress={openContextMenu}
              />
            ) : null
          }
        />
      </LoadView>
    </SceneBackground>
  );
};

/** The transfers that the customer has ordered once and for all. */
export const PaymentRecurringTransferScene = sceneConnect(PaymentRecurringTransfer, {
  sceneType: SceneType.PAYMENT_RECURRING_TRANSFER,
});
