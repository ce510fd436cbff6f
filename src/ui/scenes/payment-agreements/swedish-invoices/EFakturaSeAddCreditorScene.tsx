import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useApi } from '~/api/provider/useApi';
import { useListEInvoiceSeCreditors } from '~/api/queries/eInvoices/useListEInvoiceSeCreditors';
import type { EInvoiceSeCreditor } from '~/api/types/eInvoices';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useSceneHold } from '~/core/navigation/useSceneHold';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { ListRowTouchIcon } from '~/ui/components/list-rows/ListRowTouchIcon';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SearchHeaderInputStatic } from '~/ui/components/search/SearchHeaderInputStatic';
import { SearchNoResultPlaceholder } from '~/ui/components/search/SearchNoResultPlaceholder';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import type { SwedishInvoicePayload } from './SwedishInvoicePayload';
import { useOpenSignUpLink } from './useOpenSignUpLink';

/** Leads to a creditor's own page, and back to the list of e-invoices. */
const useAddCreditor = (agreementCombinedKey: string) => {
  const api = useApi();
  const queryClient = useQueryClient();
  const dispatchError = useDispatchError();
  const openSignUpLink = useOpenSignUpLink();
  const { close } = useSceneHold();
  const isOpen = useIsSceneOpen();
  const isRunning = useRef(false);
  return async ({ refGiroNumber, senderName }: EInvoiceSeCreditor) => {
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    try {
      const link = await queryClient.fetchQuery({
        queryKey: ['createEInvoiceSeCreditorSignupLink', { agreementCombinedKey, refGiroNumber }],
        queryFn: () =>
          api.createEInvoiceSeCreditorSignupLink({ agreementCombinedKey, refGiroNumber }),
      });
      if (isOpen()) {
        await openSignUpLink(link, senderName);
        // A link may have opened something over the creditor's page.
        close();
      }
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    } finally {
      isRunning.current = false;
    }
  };
};

const AddCreditor = ({ route }: SceneProps<SwedishInvoicePayload>) => {
  const { labels } = useLabelProvider<'sceneTitle' | 'searchPlaceholder'>();
  const { data, isLoading, error } = useListEInvoiceSeCreditors();
  const searchProps = useSearchProps({ inputPositionBelowHeader: true });
  const addCreditor = useAddCreditor(route.params.payload.agreementCombinedKey);
  const searchText = searchProps.searchQuery.toLowerCase();
  const creditors = (data ?? []).filter(({ senderName }) =>
    senderName.toLowerCase().includes(searchText),
  );
  return (
    <HubSpokeContainer headerTitle={labels.sceneTitle}>
      <View style={styles.search}>
        <SearchHeaderInputStatic
          {...searchProps}
          searchInputPlaceholder={labels.searchPlaceholder}
        />
      </View>
      <LoadView loading={isLoading}>
        {!data && error && <FailedListPlaceholder error={error} />}
        {data && creditors.length === 0 && (
          <SearchNoResultPlaceholder searchText={searchProps.searchQuery} />
        )}
        <ScrollView keyboardShouldPersistTaps="handled">
          {creditors.map((creditor) => (
            <ListRowTouchIcon
              key={creditor.refGiroNumber}
              title={creditor.senderName}
              iconName="arrowBox"
              onPress={() => addCreditor(creditor)}
            />
          ))}
        </ScrollView>
      </LoadView>
    </HubSpokeContainer>
  );
};

/** Everybody who can send e-invoices, to choose one. */
export const EFakturaSeAddCreditorScene = sceneConnect(AddCreditor, {
  sceneType: SceneType.E_FAKTURA_SE_ADD_CREDITOR,
});

const styles = StyleSheet.create({ search: { paddingTop: 12 } });
