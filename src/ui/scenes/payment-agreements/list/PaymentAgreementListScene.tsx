import { useSelector } from 'react-redux';
import { useListPaymentAgreements } from '~/api/queries/paymentAgreements/useListPaymentAgreements';
import { Country } from '~/api/types/Country';
import { PaymentAgreementType } from '~/api/types/enums';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentAgreementSections } from '../internal/PaymentAgreementSections';
import { PaymentAgreementItem } from './PaymentAgreementItem';
import { usePaymentAgreementContextMenu } from './usePaymentAgreementContextMenu';

/** Each country's creditors collect their bills in one way. */
const agreementTypes: Partial<Record<Country, PaymentAgreementType>> = {
  [Country.DK]: PaymentAgreementType.BS_AGREEMENT,
  [Country.FO]: PaymentAgreementType.BS_AGREEMENT,
  [Country.SE]: PaymentAgreementType.AUTO_GIRO,
  [Country.NO]: PaymentAgreementType.AVTALE_GIRO,
};

const paymentAgreementTypes = [
  PaymentAgreementType.AUTO_GIRO,
  PaymentAgreementType.AVTALE_GIRO,
  PaymentAgreementType.BS_AGREEMENT,
];

const PaymentAgreementList = () => {
  const { labels } = useLabelProvider<'noPaymentAgreementLabel'>();
  const { country } = useIntl();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, isLoading, error } = useListPaymentAgreements({
    agreements,
    filter: { paymentAgreementTypes },
  });
  const { isEnding, openContextMenu } = usePaymentAgreementContextMenu();
  return (
    <SceneBackground navHeaderTop navTabBottom color={colorScheme.mutedColors.mute1.bg.color}>
      <LoadView loading={isLoading || isEnding} keepChildStaged>
        {agreementTypes[country] && (
          <PaymentAgreementSections
            agreements={(data ?? []).filter(({ type }) => type === agreementTypes[country])}
            emptyText={labels.noPaymentAgreementLabel}
            error={data ? undefined : error}
            errorConfig={NO_ACTION_ERROR_CONFIG}
            renderAgreement={(agreement) => (
              <PaymentAgreementItem agreement={agreement} onContextMenuPress={openContextMenu} />
            )}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** The creditors that collect their bills from the customer's accounts. */
export const PaymentAgreementListScene = sceneConnect(PaymentAgreementList, {
  sceneType: SceneType.PAYMENT_AGREEMENT_LIST,
});
