import { useSigningCases } from '~/api/queries/documents/useSigningCases';
import type { DocumentPackage } from '~/api/types/documents';
import { useSelection } from '~/ui/scenes/outbox/shared/useSelection';

export const getPackageId = ({ documentPackageId }: DocumentPackage) => documentPackageId;

/** The papers to sign, and which of them the customer has chosen. */
export const useUnsignedDocuments = () => {
  const { data: items, isFetching, error } = useSigningCases();
  return { items, isFetching, error, selection: useSelection(items ?? [], getPackageId) };
};
