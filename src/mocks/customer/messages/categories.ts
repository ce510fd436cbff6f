/*
 * Gives the categories a conversation can be filed under. Each carries its name in six languages
 * at once, so the list does not depend on the country and whoever shows it picks the language.
 */
import type { CommunicationCategory } from '~/api/types/messages';

export const DemoCategory = { LOANS: 1, CARDS: 2, SAVINGS: 3, ACCOUNTS: 4, OTHER: 5 } as const;

/**
 * Rows are read by position: id, Danish, English, Faroese, Bokmål, Nynorsk, Swedish. Swapped names
 * would still compile.
 */
const names = [
  [DemoCategory.LOANS, 'Lån', 'Loans', 'Lán', 'Lån', 'Lån', 'Lån'],
  [DemoCategory.CARDS, 'Kort', 'Cards', 'Kort', 'Kort', 'Kort', 'Kort'],
  [DemoCategory.SAVINGS, 'Opsparing', 'Savings', 'Uppsparing', 'Sparing', 'Sparing', 'Sparande'],
  [DemoCategory.ACCOUNTS, 'Konti', 'Accounts', 'Kontur', 'Kontoer', 'Kontoar', 'Konton'],
  [DemoCategory.OTHER, 'Andet', 'Other', 'Annað', 'Annet', 'Anna', 'Övrigt'],
] as const;

export const communicationCategories: readonly CommunicationCategory[] = names.map(
  ([id, danish, english, faroese, bokmal, nynorsk, swedish]) => ({
    id,
    categoryNameDADK: danish,
    categoryNameENGB: english,
    categoryNameFOFO: faroese,
    categoryNameNBNO: bokmal,
    categoryNameNNNO: nynorsk,
    categoryNameSVSE: swedish,
  }),
);
