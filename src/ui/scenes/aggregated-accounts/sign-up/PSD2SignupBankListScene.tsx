import { FlatList, StyleSheet, View } from 'react-native';
import type { TinkProviderAccessType } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { BoxSelectInput } from '~/ui/components/form/box-inputs/BoxSelectInput';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SearchHeaderInputStatic } from '~/ui/components/search/SearchHeaderInputStatic';
import { SearchNoResultPlaceholder } from '~/ui/components/search/SearchNoResultPlaceholder';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { searchBanks } from './bankRows';
import { ProviderRow } from './ProviderRow';
import { useBankList } from './useBankList';
import { useTinkMarketOptions } from './useTinkMarketOptions';

type Labels = {
  onlyOwnCountry: boolean;
  enabledAccessTypes: readonly TinkProviderAccessType[];
  filterPlaceholder: string;
  chooseMarketLabel: string;
  chooseMarketSceneTitle: string;
};

const PSD2SignupBankList = () => {
  const { labels } = useLabelProvider<Labels>();
  const { market, setMarket, isLoading, error, banks, isConnected, chooseBank } = useBankList(
    labels.enabledAccessTypes,
  );
  const marketOptions = useTinkMarketOptions();
  const searchProps = useSearchProps({ inputPositionBelowHeader: true });
  const { searchQuery } = searchProps;
  const found = searchBanks(banks, searchQuery);
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <View style={styles.search}>
        <SearchHeaderInputStatic
          {...searchProps}
          searchInputPlaceholder={labels.filterPlaceholder}
        />
      </View>
      {!labels.onlyOwnCountry && (
        <BoxSelectInput
          title={labels.chooseMarketLabel}
          sceneTitle={labels.chooseMarketSceneTitle}
          options={marketOptions}
          value={market}
          onChange={setMarket}
          border={false}
        />
      )}
      <LoadView loading={isLoading}>
        {error && <FailedListPlaceholder error={error} />}
        {found.length === 0 && banks.length > 0 ? (
          <SearchNoResultPlaceholder searchText={searchQuery} />
        ) : (
          <FlatList
            data={found}
            keyExtractor={(_, index) => String(index)}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => (
              <ProviderRow
                provider={item}
                title={item.displayName}
                disabled={isConnected(item)}
                onPress={() => chooseBank(item)}
              />
            )}
            ListFooterComponent={<View style={styles.end} />}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** The banks that the customer can connect. */
export const PSD2SignupBankListScene = sceneConnect(PSD2SignupBankList, {
  sceneType: SceneType.PSD2_SIGNUP_BANK_LIST,
});

const styles = StyleSheet.create({ search: { paddingTop: 12 }, end: { height: 50 } });
