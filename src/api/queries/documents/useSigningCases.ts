import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { DocumentPackage, ListSigningCasesResponse } from '~/api/types/documents';

export const signingCasesQueryCategory = 'signingCases';

export const withUnsignedPackages = ({
  listSigningCasesResponse,
}: ListSigningCasesResponse): readonly DocumentPackage[] =>
  (listSigningCasesResponse?.caseList ?? [])
    .flatMap(({ documentPackageList }) => documentPackageList ?? [])
    .filter(({ signedDate }) => !signedDate);

/** The papers that wait for the customer's signature. */
export const useSigningCases = () => {
  const api = useApi();
  return useQuery({
    queryKey: [signingCasesQueryCategory],
    queryFn: async () => withUnsignedPackages(await api.listSigningCases()),
    // The customer may have signed on paper, or at the computer.
    staleTime: 0,
  });
};
