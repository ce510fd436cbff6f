import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTinkAccountHolders } from '~/api/queries/aggregatedAccounts/useTinkAccountHolders';
import { useTinkProviders } from '~/api/queries/aggregatedAccounts/useTinkProviders';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAccountGroups } from '~/core/accountHolders/useAccounts';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { selectBankMarket } from '../internal/selectBankMarket';
import { useTinkFlow } from '../shared/useTinkFlow';
import { ConnectedBankRow } from './ConnectedBankRow';
import { useTinkConnectionContextMenu } from './useTinkConnectionContextMenu';
import { type UnavailableLabels, useTinkUnavailableAlert } from './useTinkUnavailableAlert';

type Labels = UnavailableLabels &
  Readonly<
    Record<'addBankDisclaimerTitle' | 'addBankDisclaimerText' | 'addBankButtonTitle', string>
  >;

const PSD2SignupAdditionalBanks = () => {
  const { labels } = useLabelProvider<Labels>();
  const { data: accountGroups, isLoading, error: accountsError } = useAccountGroups();
  const { data: accountHolders, error: connectionsError } = useTinkAccountHolders();
  const connectedBanks = accountGroups?.tinkAccountsGroupList ?? [];
  const error = connectionsError ?? accountsError;
  const isListRead = accountGroups && accountHolders && !isLoading;
  // Not the market that the customer has last looked for banks in: it may have none.
  const market = useSelector(selectBankMarket);
  const { data } = useTinkProviders({ market });
  const { showAlert } = useTinkUnavailableAlert(labels);
  const { startCreateFlow } = useTinkFlow();
  const { onContextMenuPress, isDeleting } = useTinkConnectionContextMenu();

  const isUnavailable = data?.providers.length === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list of banks that arrives
  useEffect(() => {
    if (isUnavailable) {
      void showAlert();
    }
  }, [data, isUnavailable]);

  return (
    <SceneBackground navHeaderTop navTabBottom color={colorScheme.staticColors.white.color}>
      <LoadView loading={isDeleting} keepChildStaged>
        <FlatList
          data={connectedBanks}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item: { accountHolder } }) => (
            <ConnectedBankRow
              accountHolder={accountHolder}
              onMenuPress={() => onContextMenuPress(accountHolder)}
            />
          )}
          ListHeaderComponent={
            <>
              {connectedBanks.length === 0 && error && (
                <View style={styles.failure}>
                  <FailedListPlaceholder error={error} />
                </View>
              )}
              {connectedBanks.length === 0 && !error && isListRead && (
                <View style={styles.invitation}>
                  <TextPlain
                    text={labels.addBankDisclaimerTitle}
                    fontWeight="black"
                    style={styles.centered}
                  />
                  <TextPlain text={labels.addBankDisclaimerText} style={styles.centered} />
                </View>
              )}
            </>
          }
          ListFooterComponent={
            <View style={styles.footer}>
              <ButtonPlain
                type="action"
                icon="plus"
                title={labels.addBankButtonTitle}
                onPress={startCreateFlow}
              />
            </View>
          }
        />
      </LoadView>
    </SceneBackground>
  );
};

/** The banks whose accounts the customer sees here, too. */
export const PSD2SignupAdditionalBanksScene = sceneConnect(PSD2SignupAdditionalBanks, {
  sceneType: SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
});

const styles = StyleSheet.create({
  failure: { paddingTop: 40 },
  invitation: { gap: 12, paddingHorizontal: 30, paddingTop: 40 },
  centered: { textAlign: 'center' },
  footer: { alignItems: 'center', paddingVertical: 30 },
});
