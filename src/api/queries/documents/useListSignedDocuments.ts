import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  ListSignedDocumentsPayload,
  ListSignedDocumentsResponse,
} from '~/api/types/documents';
import { assertExists } from '~/base/assertExists';

export const listSignedDocumentsQueryCategory = 'listSignedDocuments';

export const getListSignedDocumentsPayloadQueryKey = (
  payload?: ListSignedDocumentsPayload,
): QueryKey => [listSignedDocumentsQueryCategory, payload];

/** What the customer's archive holds. */
export const useListSignedDocuments = (
  payload?: ListSignedDocumentsPayload,
  options?: QueryAccessorOptions<ListSignedDocumentsResponse>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getListSignedDocumentsPayloadQueryKey(payload),
    queryFn: () =>
      api.listSignedDocuments(
        assertExists(payload, 'Expected payload to exist in listSignedDocuments query'),
      ),
    enabled: payload !== undefined,
    ...options,
  });
};
