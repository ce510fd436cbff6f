import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useApi } from '~/api/provider/useApi';
import { getAutogiroCreditorDetailsQueryOptions } from '~/api/queries/paymentAgreements/useAutogiroCreditorDetails';
import { useAutogiroCreditors } from '~/api/queries/paymentAgreements/useAutogiroCreditors';
import { useAutogiroSectors } from '~/api/queries/paymentAgreements/useAutogiroSectors';
import type { AutoGiroCreditor } from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { ListRowSelect } from '~/ui/components/form/select-input/ListRowSelect';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SearchHeaderInputStatic } from '~/ui/components/search/SearchHeaderInputStatic';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { CreditorSearchPayload } from './autoGiroPayloads';
import { SearchItem } from './SearchItem';

type Label =
  | 'searchBankGiroNumberSceneTitle'
  | `searchSelectBankSector${'Title' | 'Placeholder'}`
  | 'searchInputPlaceholder';

const SHORTEST_NAME = 2;
const LONGEST_NAME = 9;

const useChooseCreditor = (onSubmit: CreditorSearchPayload['onSubmit']) => {
  const api = useApi();
  const queryClient = useQueryClient();
  const dispatchError = useDispatchError();
  const navigation = useNavigation();
  const isRunning = useRef(false);
  const [isChoosing, setIsChoosing] = useState(false);

  const choose = async (creditor: AutoGiroCreditor) => {
    if (isRunning.current || !navigation.isFocused()) {
      return;
    }
    isRunning.current = true;
    setIsChoosing(true);
    const bgNumber = keepDigits(creditor.bgNumber);
    try {
      const details = await queryClient.fetchQuery(
        getAutogiroCreditorDetailsQueryOptions(api, { bgNumber }),
      );
      // By now the customer may have closed the search.
      if (navigation.isFocused()) {
        onSubmit(bgNumber, details);
      }
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    } finally {
      isRunning.current = false;
      setIsChoosing(false);
    }
  };
  return { isChoosing, choose };
};

const CreditorSearch = ({ route }: SceneProps<CreditorSearchPayload>) => {
  const { labels, generalLabels } = useLabelProvider<Label>(
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
  );
  const [sectorId, setSectorId] = useState<string>();
  const searchProps = useSearchProps({ inputPositionBelowHeader: true });
  const { searchQuery } = searchProps;
  const name = searchQuery.length >= SHORTEST_NAME ? searchQuery.slice(0, LONGEST_NAME) : undefined;
  const sectors = useAutogiroSectors();
  const creditors = useAutogiroCreditors(sectorId ? { sectorId, name } : undefined);
  useErrorHandler(sectors.error, NO_ACTION_ERROR_CONFIG);
  useErrorHandler(creditors.error, NO_ACTION_ERROR_CONFIG);
  const { isChoosing, choose } = useChooseCreditor(route.params.payload.onSubmit);
  return (
    <HubSpokeContainer headerTitle={labels.searchBankGiroNumberSceneTitle}>
      <ListRowSelect
        title={labels.searchSelectBankSectorTitle}
        sceneTitle={labels.searchSelectBankSectorTitle}
        placeholder={labels.searchSelectBankSectorPlaceholder}
        options={(sectors.data?.creditorSectors ?? []).map((sector) => ({
          value: sector.id,
          label: sector.name,
        }))}
        value={sectorId}
        onChange={setSectorId}
      />
      <View style={styles.search}>
        <SearchHeaderInputStatic
          {...searchProps}
          searchInputPlaceholder={labels.searchInputPlaceholder}
          editable={sectorId !== undefined}
        />
      </View>
      <LoadView loading={creditors.isFetching || isChoosing}>
        <FlatList
          data={creditors.data?.creditors}
          keyExtractor={({ bgNumber }) => bgNumber}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <SearchItem autogiroCreditor={item} onPress={() => choose(item)} />
          )}
          ListEmptyComponent={
            creditors.data ? (
              <TextPlain text={generalLabels.noSearchResultsHeader} style={styles.empty} />
            ) : undefined
          }
        />
      </LoadView>
    </HubSpokeContainer>
  );
};

/** Creditors by their line of business and name. */
export const PaymentAgreementAutoGiroSearchScene = sceneConnect(CreditorSearch, {
  sceneType: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_SEARCH,
});

const styles = StyleSheet.create({
  search: { paddingVertical: 12 },
  empty: { paddingTop: 20, textAlign: 'center' },
});
