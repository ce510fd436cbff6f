import { useGetRavOvurSsoLink } from '~/api/queries/loans/useGetRavOvurSsoLink';
import { useTerms } from '~/api/queries/terms/useTerms';
import { type Term, TermScope, TermStatus } from '~/api/types/terms';
import { assertTruthy } from '~/base/errors/errors';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { authBrowser } from '~/platform/authBrowser/authBrowser';

const findOpenTerm = (terms: readonly Term[]) =>
  terms.find(({ status }) => status !== TermStatus.ACCEPTED);

/** Hands the customer over to the outside portal, once they have consented to it. */
export const useRavOvur = () => {
  const { labels } = useLabelProvider<'ravOvurConsentReceiptMessage' | 'ravOvurFooterActionTitle'>(
    SceneType.FINANCIAL_OVERVIEW,
  );
  const terms = useTerms({ scope: TermScope.RAVOVUR });
  const { mutateAsync: getSsoLink, isPending } = useGetRavOvurSsoLink();
  const { navigateRequest } = useAppNavigation();
  const dispatchError = useDispatchError();

  const getAddress = async () => {
    const { url } = await getSsoLink();
    assertTruthy(await authBrowser.isAvailable(), 'Expected in app browser to be available');
    return url;
  };
  const openRavOvur = async () => {
    try {
      await authBrowser.open(getAddress());
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
  const askForConsent = (term: Term) =>
    navigateRequest(
      MutedSceneProcedures.consentScene({
        term,
        canToggleTerm: true,
        showReceiptOnAccept: true,
        receiptMessage: labels.ravOvurConsentReceiptMessage,
        receiptActionTitle: labels.ravOvurFooterActionTitle,
        receiptAction: openRavOvur,
        onSigningSuccess: terms.refetch,
      }),
    );

  const visit = async () => {
    // Terms that can't be read may be open ones.
    const { data, error } = terms.data ? terms : await terms.refetch();
    const openTerm = data && findOpenTerm(data);
    if (openTerm) {
      askForConsent(openTerm);
    } else if (data) {
      await openRavOvur();
    } else {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
  return { visit, isBusy: terms.isFetching || isPending };
};
