import { StyleSheet, View } from 'react-native';
import { useCurrency } from '~/api/queries/currencies/useCurrency';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SearchHeaderInputStatic } from '~/ui/components/search/SearchHeaderInputStatic';
import { SearchNoResultPlaceholder } from '~/ui/components/search/SearchNoResultPlaceholder';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { useCurrencyLabelMap } from '../useLookupCurrencyLabelMapEntry';
import { CurrencyList } from './CurrencyList';
import { createCurrencyListItems, searchCurrencies } from './currencyListItems';
import type { SelectCurrencyPayload } from './SelectCurrencyPayload';

type Labels = 'searchPlaceholder' | 'latestUsedCurrenciesHeadline' | 'allCurrenciesHeadline';

const SelectCurrency = ({ route }: SceneProps<SelectCurrencyPayload>) => {
  const { selectedCurrency, onSelectCurrency, latestCurrencies = [] } = route.params.payload;
  const { labels } = useLabelProvider<Labels>();
  const answer = useSceneAnswer();
  const { data: currencies = [], isLoading } = useCurrency();
  const currencyMap = useCurrencyLabelMap();
  const searchProps = useSearchProps({ inputPositionBelowHeader: true });
  const { searchQuery } = searchProps;

  const codes = currencies.map(({ currencyCode }) => currencyCode);
  const shownItems = searchCurrencies(createCurrencyListItems(codes, currencyMap), searchQuery);
  const latestItems = createCurrencyListItems(latestCurrencies, currencyMap);

  return (
    <HubSpokeContainer>
      <View style={styles.search}>
        <SearchHeaderInputStatic
          {...searchProps}
          searchInputPlaceholder={labels.searchPlaceholder}
        />
      </View>
      <LoadView loading={isLoading}>
        {shownItems.length === 0 && <SearchNoResultPlaceholder searchText={searchQuery} />}
        <CurrencyList
          currencyListItems={shownItems}
          latestCurrencyListItems={latestItems}
          showLatests={shownItems.length === currencies.length && latestItems.length > 0}
          selectedCurrency={selectedCurrency}
          labels={labels}
          onSelect={(currencyCode) => answer(() => onSelectCurrency(currencyCode))}
        />
      </LoadView>
    </HubSpokeContainer>
  );
};

/** Every currency that the bank offers, to choose one. */
export const SelectCurrencyScene = sceneConnect(SelectCurrency, {
  sceneType: SceneType.SELECT_CURRENCY,
});

const styles = StyleSheet.create({ search: { paddingTop: 12 } });
