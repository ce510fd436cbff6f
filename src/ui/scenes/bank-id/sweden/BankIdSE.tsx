import { ScrollView, StyleSheet } from 'react-native';
import { useApi } from '~/api/provider/useApi';
import { useTerms } from '~/api/queries/terms/useTerms';
import { BankIdTypeApp } from '~/api/types/bankId';
import { TermScope } from '~/api/types/terms';
import { AssertionError } from '~/base/errors/errors';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ConsentScenePayload } from '~/ui/scenes/terms/shared/ConsentScenePayload';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';
import { BankIdCard } from '../BankIdCard';
import type { BankIdLabels } from '../bankIdLabels';
import { useOrderBankId } from './useOrderBankId';

const useBankIdSE = () => {
  const api = useApi();
  const { navigateRequest, navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const canOrder = useSitecoreFeatureFlag(SitecoreFeatureFlagName.BANK_ID_ADMINITRATION_ORDER);
  const terms = useTerms({ scope: TermScope.BANKIDSE }, { enabled: canOrder });
  const { isOrdering, orderBankId } = useOrderBankId();
  // Only a new one needs the terms: a lost BankID can be blocked without them.
  useErrorHandler(terms.error, NO_ACTION_ERROR_CONFIG);

  const renew = () => {
    const term = terms.data?.[0];
    if (!term) {
      dispatchError(
        new AssertionError('Expected BankID terms to be defined'),
        NO_ACTION_ERROR_CONFIG,
      );
      return;
    }
    const payload: ConsentScenePayload = {
      term,
      canToggleTerm: true,
      initialConsentState: false,
      // The consent scene closes at once, and the order goes on without it.
      onSigningSuccess: () => void orderBankId(BankIdTypeApp.RENEW),
    };
    navigateRequest(MutedSceneProcedures.consentScene(payload));
  };

  const listAndBlock = () =>
    navigateOverlayRequest(
      SceneProcedures.webviewContentOverlayScene({
        config: {
          uri: async () => (await api.getBankIdListAndBlockUrl()).url,
          type: WebviewContentType.WEB_CONTENT,
        },
      }),
    );

  return { canOrder, isLoading: terms.isLoading || isOrdering, renew, listAndBlock };
};

export const BankIdSE = () => {
  const { labels } = useLabelProvider<BankIdLabels>();
  const { canOrder, isLoading, renew, listAndBlock } = useBankIdSE();
  return (
    <LoadView loading={isLoading}>
      <ScrollView>
        <TextPlain text={labels.informationText} fontSize={13} style={styles.information} />
        {canOrder && (
          <BankIdCard
            title={labels.renewCardTitle}
            body={labels.renewCardBody}
            buttonText={labels.renewCardButtonText}
            icon="arrowBox"
            onPress={renew}
          />
        )}
        <BankIdCard
          title={labels.listAndBlockBankIdCardTitle}
          body={labels.listAndBlockBankIdCardBody}
          buttonText={labels.listAndBlockBankIdCardButtonText}
          icon="arrowBox"
          onPress={listAndBlock}
        />
      </ScrollView>
    </LoadView>
  );
};

const styles = StyleSheet.create({
  information: { marginVertical: 20, marginHorizontal: 30, textAlign: 'center' },
});
