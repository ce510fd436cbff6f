import type { CompanyAccountHolder, PrivateAccountHolder } from '~/api/types/accountHolders';
import { AgreementTypes, type SelfServiceAgreement } from '~/api/types/agreements';
import { AccountHolderType } from '~/api/types/enums';

export const isBusinessAgreement = ({ selfServiceLayoutType }: SelfServiceAgreement): boolean =>
  selfServiceLayoutType === AgreementTypes.BUSINESS ||
  selfServiceLayoutType === AgreementTypes.FORENING;

export const isPrivateAgreement = (agreement: SelfServiceAgreement): boolean =>
  !isBusinessAgreement(agreement);

const convertAgreement = (agreement: SelfServiceAgreement) => ({
  id: agreement.agreementCombinedKey,
  name: agreement.primaryOwnerName,
  selfServiceAgreement: agreement.agreementCombinedKey,
  sortingKey: agreement.sortingKey,
  ownedByPersonLoggedIn: agreement.ownedByPersonLoggedIn,
  primaryOwnerType: agreement.primaryOwnerType,
});

export const convertAgreementToCompany = (
  agreement: SelfServiceAgreement,
): CompanyAccountHolder => ({
  ...convertAgreement(agreement),
  type: AccountHolderType.BUSINESS,
});

export const convertAgreementToPrivate = (
  agreement: SelfServiceAgreement,
): PrivateAccountHolder => ({
  ...convertAgreement(agreement),
  type: AccountHolderType.PRIVATE,
});

/** In the customer's own order. */
export const convertAgreementsToAccountHolders = (
  agreements: readonly SelfServiceAgreement[] = [],
) => {
  const sorted = [...agreements].sort((a, b) => a.sortingKey - b.sortingKey);
  return {
    companies: sorted.filter(isBusinessAgreement).map(convertAgreementToCompany),
    private: sorted.filter(isPrivateAgreement).map(convertAgreementToPrivate),
  };
};
