import { useDispatch } from 'react-redux';
import { useAssentLetters } from '~/api/queries/terms/useAssentLetters';
import { useDeclineAllMandatoryConsent } from '~/api/queries/terms/useGiveConsent';
import { useTerms } from '~/api/queries/terms/useTerms';
import type { AssentLetterTerm, Term } from '~/api/types/terms';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import type { ConsentScenePayload } from '../shared/ConsentScenePayload';
import { mapAssentLetterToTerm } from './mapAssentLetterToTerm';

type ListedTerm = Term | AssentLetterTerm;

export type TermsSection = {
  name: string;
  data: readonly ListedTerm[];
  mandatorySection: boolean;
};

type Labels = Readonly<Record<string, string>>;

const askWhetherToDecline = async (labels: Labels) => {
  const { payload } = await Dialog.showModal({
    title: labels.declineAllMandatoryDialogTitle,
    message: labels.declineAllMandatoryDialogMessage,
    icon: 'warning',
    buttons: [
      {
        id: ModalButtonId.ACCEPT,
        type: 'action',
        title: labels.declineAllMandatoryDialogActionButton ?? '',
      },
      {
        id: ModalButtonId.CANCEL,
        type: 'normal',
        title: labels.declineAllMandatoryDialogCancelButton ?? '',
      },
    ],
  });
  return payload?.buttonId === ModalButtonId.ACCEPT;
};

/** All that the customer has accepted or can accept, and what can be done with it. */
export const useTermsSections = (labels: Labels) => {
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const { navigateRequest } = useAppNavigation();
  const terms = useTerms();
  const assentLetters = useAssentLetters();
  const { mutateAsync: declineAllMandatory, isPending } = useDeclineAllMandatoryConsent();
  const error = terms.error ?? assentLetters.error;
  useErrorHandler(error);

  const listedTerms = terms.data ?? [];
  const letterTerms = (assentLetters.data ?? []).map((letter) =>
    mapAssentLetterToTerm(letter, labels),
  );
  const sections: TermsSection[] = [
    {
      name: labels.mandatoryTerms ?? '',
      data: listedTerms.filter(({ isMandatory }) => isMandatory),
      mandatorySection: true,
    },
    {
      name: labels.optionalTerms ?? '',
      data: [...letterTerms, ...listedTerms.filter(({ isMandatory }) => !isMandatory)],
      mandatorySection: false,
    },
  ].filter(({ data }) => data.length > 0);

  const onTermPress = (term: ListedTerm) => {
    const payload: ConsentScenePayload = { term };
    navigateRequest(MutedSceneProcedures.consentScene(payload));
  };

  const onDeclineAllMandatoryPress = async () => {
    if (!(await askWhetherToDecline(labels))) {
      return;
    }
    try {
      await declineAllMandatory();
      dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
    } catch (failure) {
      dispatchError(failure);
    }
  };

  return {
    sections,
    error,
    isLoading: terms.isLoading || assentLetters.isLoading || isPending,
    onTermPress,
    onDeclineAllMandatoryPress,
  };
};
