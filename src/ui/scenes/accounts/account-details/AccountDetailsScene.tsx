import { ScrollView, StyleSheet, View } from 'react-native';
import type { GetAccountDetailsPayload } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { AccountDetailsHeader } from './AccountDetailsHeader';
import { AccountDetailsSections, getSectionColor } from './AccountDetailsSections';
import { useAccountDetailsData } from './useAccountDetailsData';

const { accountDetailsScroller } = obtainFunctionalTestElements(SceneType.ACCOUNT_DETAILS);

const AccountDetailsView = ({ route }: SceneProps<GetAccountDetailsPayload>) => {
  const { details, error, paymentCards, enableChangeNemkonto, isLoading } = useAccountDetailsData(
    route.params.payload,
  );
  return (
    // The last section goes on below the content.
    <SceneBackground navHeaderTop color={getSectionColor(paymentCards.length > 0 ? 3 : 2)}>
      <LoadView loading={isLoading}>
        {details && (
          <ScrollView testID={accountDetailsScroller}>
            <AccountDetailsHeader details={details} enableChangeNemkonto={enableChangeNemkonto} />
            <AccountDetailsSections details={details} paymentCards={paymentCards} />
          </ScrollView>
        )}
        {!details && error && (
          <View style={styles.failure}>
            <FailedListPlaceholder error={error} />
          </View>
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** Everything the bank holds about one of the customer's accounts. */
export const AccountDetailsScene = sceneConnect(AccountDetailsView, {
  sceneType: SceneType.ACCOUNT_DETAILS,
});

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center' } });
