import { useDispatch } from 'react-redux';
import { useGiveConsent } from '~/api/queries/terms/useGiveConsent';
import { NAVIGATE_BACK_ERROR_CONFIG, NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { BankTermsPayload } from '../shared/BankTermsPayload';
import { BannkTermsActions } from '../shared/BannkTermsActions';

/** Leads from page to page; on the last one the customer signs for all of them. */
export const useAcceptTerms = ({ terms, termsIndex }: BankTermsPayload) => {
  const dispatch = useDispatch();
  const { navigatePushRequest } = useAppNavigation();
  const { mutateAsync: giveConsent } = useGiveConsent();

  const { isSaving, save: signAll } = useSaving<void>({
    kind: 'setting',
    send: () => giveConsent({ termCombinedKeys: terms.map((term) => term.termCombinedKey) }),
    // Terms that somebody else must sign, too, would keep the customer out of the app.
    signingOptions: { mayWaitForOthers: true },
    onSaved: () => dispatch(BannkTermsActions.acceptTermsSuccess()),
    // Beneath the first page lies a spent login, where nothing leads back to the terms.
    errorConfig: termsIndex > 0 ? NAVIGATE_BACK_ERROR_CONFIG : NO_ACTION_ERROR_CONFIG,
  });

  const showNextPage = () => {
    const nextPage: BankTermsPayload = { terms, termsIndex: termsIndex + 1 };
    navigatePushRequest(SceneProcedures.bankTermsScene(nextPage));
  };

  return { isSaving, accept: termsIndex < terms.length - 1 ? showNextPage : signAll };
};
