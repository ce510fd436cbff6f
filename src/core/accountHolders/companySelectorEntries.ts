import type { TarnAccountHolderLists } from '~/api/queries/accountHolders/useTarnAccountHolders';
import type { AccountHolder, TarnAccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';

/** One for whom the customer can act: a company, or all private agreements together. */
export type CompanySelectorEntry = {
  readonly name: string;
  readonly type: typeof AccountHolderType.PRIVATE | typeof AccountHolderType.BUSINESS;
  readonly accountHolders: readonly AccountHolder[];
};

export type AvailableAgreement = Pick<TarnAccountHolder, 'id' | 'name' | 'selfServiceAgreement'>;

type Lists = Pick<TarnAccountHolderLists, 'companies' | 'private'>;

export const getCompanySelectorEntries = (
  lists: Lists,
  customerName: string,
): readonly CompanySelectorEntry[] => {
  const companies = lists.companies.map((company) => ({
    name: company.name,
    type: company.type,
    accountHolders: [company],
  }));
  return lists.private.length > 0 && customerName
    ? [
        { name: customerName, type: AccountHolderType.PRIVATE, accountHolders: lists.private },
        ...companies,
      ]
    : companies;
};

export const findSelectedEntry = (
  entries: readonly CompanySelectorEntry[],
  selected: readonly AccountHolder[],
) => {
  const ids = new Set(selected.map(({ id }) => id));
  return entries.find(({ accountHolders }) => accountHolders.every(({ id }) => ids.has(id)));
};

/** Agreements of the kind that the customer acts for. */
export const getAvailableAgreements = (
  lists: Lists,
  entry: CompanySelectorEntry | undefined,
): readonly AvailableAgreement[] =>
  [...lists.private, ...lists.companies]
    .filter(({ type }) => type === entry?.type)
    .map(({ id, name, selfServiceAgreement }) => ({ id, name, selfServiceAgreement }));
