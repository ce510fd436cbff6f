import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useTradeInformation } from '~/api/queries/custody/useTradeInformation';
import { useSecurityDetails } from '~/api/queries/investment/useSecurityDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useFetchAndMapBankDays } from '~/ui/scenes/payments/shared/useFetchAndMapBankDays';
import { SecurityTradeMode, type SecurityTradePayload } from '../shared/SecurityTradeMode';
import { getExpiryDateTimeConfig } from './expiryDays';
import { SecurityTradeForm } from './SecurityTradeForm';

const useTradeData = ({ securityCombinedKey }: SecurityTradePayload) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const details = useSecurityDetails({ securityCombinedKey });
  const information = useTradeInformation({ securityCombinedKey, agreements });
  const bankDays = useFetchAndMapBankDays();
  // A later failure takes nobody's half-filled order away.
  useErrorHandler(details.data ? undefined : details.error, NAVIGATE_BACK_ERROR_CONFIG);
  useErrorHandler(information.data ? undefined : information.error, NAVIGATE_BACK_ERROR_CONFIG);
  useErrorHandler(bankDays.data ? undefined : bankDays.error, NAVIGATE_BACK_ERROR_CONFIG);
  return {
    securityDetails: details.data,
    tradeInformation: information.data,
    expiryDateTimeConfig: bankDays.data?.hasBankDays
      ? getExpiryDateTimeConfig(bankDays.data.nonBankingDays)
      : undefined,
  };
};

const SecurityTrade = ({ route }: SceneProps<SecurityTradePayload>) => {
  const { payload } = route.params;
  const { navigateCloseOverlay } = useAppNavigation();
  const { securityDetails, tradeInformation, expiryDateTimeConfig } = useTradeData(payload);
  const { bg, fg } = colorScheme.commonColors.investment;
  const isLoaded = securityDetails && tradeInformation && expiryDateTimeConfig;
  return (
    <SceneBackground
      color={bg.color}
      sceneTheme={fg.theme}
      edges={[]}
      testID={SceneType.SECURITY_TRADE}
    >
      <LoadView loading={!isLoaded} colorTheme={fg.theme} style={styles.fill}>
        {isLoaded && Object.values(SecurityTradeMode).includes(payload.securityTradeMode) && (
          <SecurityTradeForm
            securityDetails={securityDetails}
            tradeInformation={tradeInformation}
            tradeMode={payload.securityTradeMode}
            securityCombinedKey={payload.securityCombinedKey}
            isin={payload.isin}
            expiryDateTimeConfig={expiryDateTimeConfig}
            onExitSuccess={navigateCloseOverlay}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

export const SecurityTradeScene = sceneConnect(SecurityTrade, {
  sceneType: SceneType.SECURITY_TRADE,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
