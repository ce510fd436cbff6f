import type {
  CardTypeForAccount,
  CardTypesForAccountResponse,
  ListAccountsAllowedToOrderCardsPayload,
  ListAccountsAllowedToOrderCardsResponse,
} from '~/api/types/cards';
import { assertExists } from '~/base/assertExists';
import type { CardProductName } from '~/mocks/dataContext/bankProductsMock';
import { getAccountsOf } from './accounts';
import { DemoAccount } from './DemoCustomer';

type CardType = readonly [id: string, name: CardProductName, paymentRemarkRequired: boolean];

const visa: CardType = ['1', 'Visa Debet current', false];
const visaClassic: CardType = ['2', 'Visa Classic', true];
const mastercard: CardType = ['3', 'Mastercard Debet', false];
const gold: CardType = ['4', 'Mastercard Gold', true];

/** An account that isn't named can't have cards. */
const cardTypes: { readonly [Account in DemoAccount]?: readonly CardType[] } = {
  [DemoAccount.SALARY]: [visa, visaClassic, gold],
  [DemoAccount.GROCERIES]: [visa, mastercard],
  [DemoAccount.BILLS]: [],
  [DemoAccount.CREDIT]: [gold],
  [DemoAccount.COMPANY]: [mastercard, gold],
  [DemoAccount.SECOND_COMPANY]: [mastercard],
};

export const listAccountsForCards = ({
  agreementCombinedKeys,
}: ListAccountsAllowedToOrderCardsPayload): ListAccountsAllowedToOrderCardsResponse => ({
  accounts: agreementCombinedKeys
    .flatMap(getAccountsOf)
    .filter(({ accountCombinedKey }) => accountCombinedKey in cardTypes)
    .map(({ accountCombinedKey, accountName, accountNumber }) => ({
      accountCombinedKey,
      accountName,
      accountNumber,
    })),
});

const getCardTypes = (accountCombinedKey: string): readonly CardTypeForAccount[] =>
  (cardTypes[accountCombinedKey as DemoAccount] ?? []).map(
    ([cardTypeId, cardTypeName, paymentRemarkRequired]) => ({
      cardTypeId,
      cardTypeName,
      paymentRemarkRequired,
    }),
  );

export const listCardTypes = (accountCombinedKey: string): CardTypesForAccountResponse => ({
  cardsTypes: getCardTypes(accountCombinedKey),
});

export const getCardTypeName = (accountCombinedKey: string, cardTypeId: string) => {
  const type = getCardTypes(accountCombinedKey).find((each) => each.cardTypeId === cardTypeId);
  return assertExists(type, 'Expected a card that the account can have').cardTypeName;
};
