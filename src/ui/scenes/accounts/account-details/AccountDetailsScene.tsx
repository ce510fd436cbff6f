import { ScrollView } from 'react-native';
import type { GetAccountDetailsPayload } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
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
        {!details && error && <FailedSceneView error={error} />}
      </LoadView>
    </SceneBackground>
  );
};

/** Everything the bank holds about one of the customer's accounts. */
export const AccountDetailsScene = sceneConnect(AccountDetailsView, {
  sceneType: SceneType.ACCOUNT_DETAILS,
});
