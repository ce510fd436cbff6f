import { useSigningCases } from '~/api/queries/documents/useSigningCases';
import type { DocumentPackage } from '~/api/types/documents';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { useSelection } from '~/ui/scenes/outbox/shared/useSelection';

export const getPackageId = ({ documentPackageId }: DocumentPackage) => documentPackageId;

/** The papers to sign, and which of them the customer has chosen. */
export const useUnsignedDocuments = () => {
  const { data: items, isLoading, error } = useSigningCases();
  useErrorHandler(items ? undefined : error);
  return { items, isLoading, selection: useSelection(items ?? [], getPackageId) };
};
