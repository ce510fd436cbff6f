import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SignedDocumentFile } from '~/api/types/documents';
import { assertExists } from '~/base/assertExists';

export const signedDocumentQueryCategory = 'signedDocument';

type Payload = { readonly documentKey: string };

export const getSignedDocumentPayloadQueryKey = (payload?: Payload): QueryKey => [
  signedDocumentQueryCategory,
  payload,
];

/** A document of the customer's archive, asked for anew each time and never kept. */
export const useSignedDocument = (
  payload?: Payload,
  options?: QueryAccessorOptions<SignedDocumentFile>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getSignedDocumentPayloadQueryKey(payload),
    queryFn: () =>
      api.getSignedDocumentFile(
        assertExists(payload, 'Expected payload to exist in signedDocument query'),
      ),
    enabled: payload !== undefined,
    staleTime: 0,
    gcTime: 0,
    ...options,
  });
};
