import { useListInsurances } from '~/api/queries/insurances/useListInsurances';
import { usePskTerms } from '~/api/queries/insurances/usePskTerms';
import { assertIsDefined } from '~/base/errors/errors';
import { useSafelyOpenUrlInAppBrowser } from '~/base/helpers/useSafelyOpenUrlInAppBrowser';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { PskInsuranceConsentView } from './PskInsuranceConsentView';
import { PskInsuranceEmptyView } from './PskInsuranceEmptyView';
import { PskInsuranceListView } from './PskInsuranceListView';

const Insurances = () => {
  const { labels } = useLabelProvider<'infoButtonLink'>();
  const terms = usePskTerms();
  const { accepted, term } = terms;
  const { data, isFetching, error } = useListInsurances({ enabled: accepted });
  const { navigateRequest } = useAppNavigation();
  const { openUrl } = useSafelyOpenUrlInAppBrowser();

  const askForConsent = () => {
    assertIsDefined(term, 'Expected term to be defined');
    navigateRequest(MutedSceneProcedures.consentScene({ term, canToggleTerm: true }));
  };
  const readMore = () => openUrl(labels.infoButtonLink);

  // Who has just given their consent isn't asked for it again while the bank tells of it.
  const isAwaitingTerms = terms.isFetching && !accepted;

  const getContent = () => {
    if (!term && terms.error) {
      return (
        <FailedSceneView error={terms.error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
      );
    }
    if (!accepted) {
      return (
        <PskInsuranceConsentView
          onConsentButtonPress={askForConsent}
          onReadMorePressHandler={readMore}
          disabled={!term}
        />
      );
    }
    if (!data && error) {
      return <FailedSceneView error={error} />;
    }
    return data?.insurances?.length ? (
      <PskInsuranceListView insurances={data.insurances} totalPrice={data.totalPrice} />
    ) : (
      <PskInsuranceEmptyView onReadMorePressHandler={readMore} />
    );
  };
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isAwaitingTerms || isFetching}>{getContent()}</LoadView>
    </SceneBackground>
  );
};

/** The customer's policies at the insurer that the bank works with. */
export const PskInsuranceScene = sceneConnect(Insurances, { sceneType: SceneType.PSK_INSURANCE });
