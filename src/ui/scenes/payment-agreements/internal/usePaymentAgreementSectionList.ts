import { useGetTarnAccountHolder } from '~/api/queries/accountHolders/useGetTarnAccountHolder';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';
import { convertToSectionList } from '~/base/helpers/lists';
import { byAgreementCombinedKey, sortPaymentAgreementItems } from './paymentAgreementItems';

export type PaymentAgreementSection = {
  /** The account holder's; missing until they are loaded. */
  readonly name?: string;
  readonly agreementCombinedKey: string;
  readonly data: readonly PaymentAgreement[];
};

/** One section for each account holder. */
export const usePaymentAgreementSectionList = (
  agreements: readonly PaymentAgreement[],
): readonly PaymentAgreementSection[] => {
  const getAccountHolder = useGetTarnAccountHolder();
  return convertToSectionList((agreement) => byAgreementCombinedKey(agreement) ?? '', agreements)
    .sort((first, second) => (first.title < second.title ? -1 : 1))
    .map(({ title, data }) => ({
      name: getAccountHolder(title)?.name,
      agreementCombinedKey: title,
      data: sortPaymentAgreementItems(data),
    }));
};
