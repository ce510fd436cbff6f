import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useGiveConsent } from '~/api/queries/terms/useGiveConsent';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';
import type { BankTermsPayload } from '../shared/BankTermsPayload';
import { BannkTermsActions } from '../shared/BannkTermsActions';

/** Leads from page to page; on the last one the customer signs for all of them. */
export const useAcceptTerms = ({ terms, termsIndex }: BankTermsPayload) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { navigatePushRequest } = useAppNavigation();
  const { mutateAsync: giveConsent, isPending } = useGiveConsent();
  const sign = useSignable();
  // Beneath the first page lies a spent login, where nothing leads back to the terms.
  const handleError = useRejectedSigningOperationErrorHandler(
    () => termsIndex > 0 || !navigation.isFocused(),
  );

  const signAll = async () => {
    try {
      const termCombinedKeys = terms.map(({ termCombinedKey }) => termCombinedKey);
      await sign(await giveConsent({ termCombinedKeys }));
      dispatch(BannkTermsActions.acceptTermsSuccess());
    } catch (error) {
      handleError(error);
    }
  };

  const showNextPage = () => {
    const nextPage: BankTermsPayload = { terms, termsIndex: termsIndex + 1 };
    navigatePushRequest(SceneProcedures.bankTermsScene(nextPage));
  };

  return { isPending, accept: termsIndex < terms.length - 1 ? showNextPage : signAll };
};
