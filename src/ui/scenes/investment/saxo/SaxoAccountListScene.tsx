import { ScrollView, StyleSheet, View } from 'react-native';
import { useListSaxoRiskProfileAccounts } from '~/api/queries/investment/useListSaxoRiskProfileAccounts';
import type { SaxoRiskProfileAccount } from '~/api/types/investmentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { SaxoAccountListPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { useOpenSaxoPlatform } from './useOpenSaxoPlatform';

type Labels =
  | 'custodyTotalAmount'
  | 'custodyAccountMarketValueLabel'
  | 'disposableLabel'
  | 'openSaxoUniverseButtonTitle';

const useLabels = () => useLabelProvider<Labels>(SceneType.INVESTMENT_OVERVIEW).labels;

type BoxProps = { account: SaxoRiskProfileAccount; onPress: () => void };

const AccountBox = ({ account, onPress }: BoxProps) => {
  const labels = useLabels();
  const intl = useIntl();
  return (
    <ListBoxTouch onPress={onPress}>
      <View style={styles.box}>
        <TextPlain text={account.accountName} fontWeight="bold" numberOfLines={1} />
        <View style={styles.line}>
          <View>
            <TextPlain text={labels.custodyAccountMarketValueLabel} fontSize={13} lineItem />
            <TextPlain
              text={formatMoney(intl, account.marketValue)}
              fontSize={13}
              fontWeight="bold"
            />
          </View>
          <View style={styles.right}>
            <TextPlain text={labels.disposableLabel} fontSize={13} lineItem />
            <TextPlain
              text={formatMoney(intl, account.availableBalance)}
              fontSize={13}
              fontWeight="bold"
            />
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
  const intl = useIntl();
  const { data, error, isLoading } = useListSaxoRiskProfileAccounts({ riskProfileCombinedKey });
  const openPlatform = useOpenSaxoPlatform();
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={[styles.line, styles.total]}>
            <TextPlain text={labels.custodyTotalAmount} />
            <TextPlain text={formatMoney(intl, totalValue)} fontWeight="bold" />
          </View>
          {!data && error && (
            <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
          )}
          {data?.map((account) => (
            <AccountBox
              key={account.accountCombinedKey}
              account={account}
              onPress={() => openPlatform({ ...account, saxoUserId })}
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
