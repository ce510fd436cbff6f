import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { CreateSigningLinkPayload } from '~/api/types/documents';
import { assertTruthy } from '~/base/errors/errors';
import { base64ToText } from '~/platform/crypto/base64';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';

/** The address of a page on which the customer signs. It is good for one visit, and never kept. */
export const useSigningLink = (payload: CreateSigningLinkPayload) => {
  const api = useApi();
  return useQuery({
    queryKey: ['signingLink', payload],
    queryFn: async () => {
      const { createSigningLinkResponse } = await api.createSigningLink(payload);
      const link = base64ToText(createSigningLinkResponse.signingLink);
      assertTruthy(isSafeExternalUrl(link), 'The signing page has no address that may be opened');
      return link;
    },
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
};
