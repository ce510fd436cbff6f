import { ScrollView, StyleSheet, View } from 'react-native';
import { useListSaxoRiskProfileAccounts } from '~/api/queries/investment/useListSaxoRiskProfileAccounts';
import type { SaxoRiskProfileAccount } from '~/api/types/investmentAgreements';
import type { AmountWithCurrency } from '~/api/types/money';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatWithCurrencyCode } from '~/content/formatting/formatCurrency';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { SaxoAccountListPayload } from '~/ui/scenes/investment/shared/investmentPayloads';

type Labels =
  | 'custodyTotalAmount'
  | 'custodyAccountMarketValueLabel'
  | 'disposableLabel'
  | 'openSaxoUniverseButtonTitle';

const useLabels = () => useLabelProvider<Labels>(SceneType.INVESTMENT_OVERVIEW).labels;

const useFormatAmount = () => {
  const { safelyFormatCurrency } = useSafelyFormatting();
  return (value?: AmountWithCurrency) =>
    safelyFormatCurrency(
      value?.amount,
      value?.currencyCode,
      value && formatWithCurrencyCode(value.currencyCode),
    );
};

type BoxProps = { account: SaxoRiskProfileAccount; onPress: () => void };

const AccountBox = ({ account, onPress }: BoxProps) => {
  const labels = useLabels();
  const format = useFormatAmount();
  return (
    <ListBoxTouch onPress={onPress}>
      <View style={styles.box}>
        <TextPlain text={account.accountName} fontWeight="bold" numberOfLines={1} />
        <View style={styles.line}>
          <View>
            <TextPlain text={labels.custodyAccountMarketValueLabel} fontSize={13} lineItem />
            <TextPlain text={format(account.marketValue)} fontSize={13} fontWeight="bold" />
          </View>
          <View style={styles.right}>
            <TextPlain text={labels.disposableLabel} fontSize={13} lineItem />
            <TextPlain text={format(account.availableBalance)} fontSize={13} fontWeight="bold" />
          </View>
        </View>
      </View>
    </ListBoxTouch>
  );
};

const SaxoAccountList = ({ route }: SceneProps<SaxoAccountListPayload>) => {
  const { saxoAgreement } = route.params.payload;
  const { riskProfileCombinedKey, saxoUserId, totalValue } = saxoAgreement;
  const labels = useLabels();
  const format = useFormatAmount();
  const { navigateRequest } = useAppNavigation();
  const {
    data = [],
    error,
    isLoading,
  } = useListSaxoRiskProfileAccounts({ riskProfileCombinedKey });
  useErrorHandler(error);
  const openPlatform = ({ ssoUrl, redirectUrl }: { ssoUrl?: string; redirectUrl?: string }) => {
    if (ssoUrl && saxoUserId && redirectUrl) {
      const payload = { url: ssoUrl, userId: saxoUserId, redirectUrl };
      navigateRequest(MutedSceneProcedures.saxoInvestmentWebViewScene(payload));
    }
  };
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={[styles.line, styles.total]}>
            <TextPlain text={labels.custodyTotalAmount} />
            <TextPlain text={format(totalValue)} fontWeight="bold" />
          </View>
          {data.map((account) => (
            <AccountBox
              key={account.accountCombinedKey}
              account={account}
              onPress={() => openPlatform(account)}
            />
          ))}
          <View style={styles.open}>
            <ButtonPlain
              type="action"
              title={labels.openSaxoUniverseButtonTitle}
              onPress={() => openPlatform(saxoAgreement)}
            />
          </View>
        </ScrollView>
      </LoadView>
    </SceneBackground>
  );
};

/** The accounts of one risk profile at the trading platform. */
export const SaxoAccountListScene = sceneConnect(SaxoAccountList, {
  sceneType: SceneType.SAXO_ACCOUNT_LIST,
});

const styles = StyleSheet.create({
  content: { paddingVertical: 20, paddingBottom: 80 },
  box: { flex: 1, padding: 15, justifyContent: 'space-between' },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  right: { alignItems: 'flex-end' },
  total: { paddingHorizontal: 20, marginBottom: 15 },
  open: { marginTop: 20, alignItems: 'center' },
});
