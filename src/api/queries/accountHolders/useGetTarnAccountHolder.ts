import { useTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';

/** Finds the owner of an agreement with this bank. */
export const useGetTarnAccountHolder = () => {
  const { data } = useTarnAccountHolders();
  return (selfServiceAgreement: string) =>
    data?.all.find((holder) => holder.selfServiceAgreement === selfServiceAgreement);
};
