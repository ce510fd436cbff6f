import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly attachmentKey: string };

/** A file that came with a message. Only the client keeps it, for as long as it keeps answers. */
export const useGetCommunicationAttachment = (payload?: Payload) => {
  const api = useApi();
  return useQuery({
    queryKey: ['communicationAttachment', payload],
    queryFn: () => api.getCommunicationAttachment(assertExists(payload)),
    enabled: payload !== undefined,
    staleTime: 0,
    gcTime: 0,
  });
};
