import { useMutation } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { Signable } from '~/api/types/signing';
import type { DeclineConsentPayload, GiveConsentPayload } from '~/api/types/terms';
import { termsQueryCategory } from './useTerms';

const readTermsAnew = () => queryClient.invalidateQueries({ queryKey: [termsQueryCategory] });

/** A consent counts once the customer has signed what this answers, which waits for no list. */
export const useGiveConsent = (options?: MutationAccessorOptions<Signable, GiveConsentPayload>) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: GiveConsentPayload) => api.giveConsent(payload),
    onSuccess: () => {
      void readTermsAnew();
    },
    ...options,
  });
};

export const useDeclineConsent = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: DeclineConsentPayload) => api.declineConsent(payload),
    onSuccess: readTermsAnew,
  });
};

/** Whoever calls it logs the customer out, which empties the cache. */
export const useDeclineAllMandatoryConsent = () => {
  const api = useApi();
  return useMutation({
    mutationFn: () => api.declineAllMandatoryConsent(),
    // After silence, they may be declined all the same.
    onError: () => {
      void readTermsAnew();
    },
  });
};
