import {
  AppWalletType,
  type ListPaymentCardsPayload,
  type ListPaymentCardsResponse,
  type OrderCardPayload,
  type PaymentCard,
  PaymentCardStatus,
  PaymentCardTokenStatus,
  PaymentCardType,
  type RemoveTokenPaymentCardPayload,
} from '~/api/types/cards';
import { assertExists } from '~/base/assertExists';
import { dateUtc } from '~/base/helpers/dates';
import { CardPlastTypeMock } from '~/mocks/stubs/cards/CardPlastTypeMock';
import { getAccount } from './accounts';
import { getCardTypeName } from './cardOrders';
import { DemoAccount } from './DemoCustomer';
import { getDemoCustomer } from './getDemoCustomer';
import { getHolderName } from './holders';
import { keep } from './keep';

const { APPLE_PAY, GOOGLE_PAY, FITBIT_PAY } = AppWalletType;
const visa = { brand: 'Visa', brandDisplayName: 'Visa', type: PaymentCardType.DEBIT };
const mastercard = {
  brand: 'Mastercard',
  brandDisplayName: 'Mastercard',
  type: PaymentCardType.CREDIT,
};

/** The account's name is its own: the customer may change it. */
type DemoCard = Omit<PaymentCard, 'accountName'>;

type CardFacts = Pick<PaymentCard, 'brand' | 'brandDisplayName' | 'type' | 'cardPlastType'> & {
  readonly account: DemoAccount;
  readonly number: string;
  readonly isPartners?: boolean;
  readonly status?: PaymentCardStatus;
  /** By the wallets' kinds: the names of the phones and watches. */
  readonly phones?: { readonly [Type in AppWalletType]?: string };
};

const cardFacts: readonly CardFacts[] = [
  {
    ...visa,
    account: DemoAccount.SALARY,
    number: '457199xxxxxx8531',
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_DARK,
    phones: { [APPLE_PAY]: 'iPhone' },
  },
  {
    ...visa,
    account: DemoAccount.GROCERIES,
    number: '457199xxxxxx2046',
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT,
    phones: { [APPLE_PAY]: 'iPhone', [GOOGLE_PAY]: 'Pixel' },
  },
  {
    ...mastercard,
    account: DemoAccount.CREDIT,
    number: '517014xxxxxx7712',
    cardPlastType: CardPlastTypeMock.MOCK_REF_MASTER,
    phones: { [FITBIT_PAY]: 'Charge' },
  },
  {
    ...visa,
    account: DemoAccount.PARTNER_SALARY,
    number: '457199xxxxxx6390',
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_DARK,
    isPartners: true,
    status: PaymentCardStatus.BLOCKED,
  },
  {
    ...visa,
    account: DemoAccount.PARTNER_SALARY,
    number: '457199xxxxxx1178',
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT_NO_CHIP,
    isPartners: true,
    status: PaymentCardStatus.PRODUCED,
  },
  {
    ...mastercard,
    account: DemoAccount.COMPANY,
    number: '517014xxxxxx4425',
    cardPlastType: CardPlastTypeMock.MOCK_REF_UNKNOWN,
  },
  {
    ...mastercard,
    account: DemoAccount.COMPANY,
    number: '517014xxxxxx4433',
    cardPlastType: CardPlastTypeMock.MOCK_REF_MASTER,
    status: PaymentCardStatus.RECEIVED,
  },
  {
    ...visa,
    account: DemoAccount.SALARY,
    number: '457199xxxxxx3172',
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT_NO_CHIP,
    status: PaymentCardStatus.CANCELLED,
  },
];

/** As bookings write it. The second company's cards are its other owner's. */
export const getCardNumber = (accountCombinedKey: string) => {
  const card = cardFacts.find(({ account }) => account === accountCombinedKey);
  return card ? `XXXX XXXX XXXX ${card.number.slice(-4)}` : '';
};

const createCard = (
  { account, number, isPartners = false, phones = {}, status, ...look }: CardFacts,
  index: number,
): DemoCard => {
  const { accountNumber, clearingNumber, agreementCombinedKey } = getAccount(account);
  const cardCombinedKey = `card-${index + 1}`;
  return {
    ...look,
    id: String(70_418_263 + 1_009 * index),
    cardCombinedKey,
    agreementCombinedKey,
    accountCombinedKey: account,
    maskedCardNumber: number,
    status: status ?? PaymentCardStatus.GIVEN,
    cardOwner: isPartners ? getHolderName(agreementCombinedKey) : getDemoCustomer().fullName,
    expirationDate: dateUtc()
      .add(9 + 7 * index, 'month')
      .endOf('month')
      .format('YYYY-MM-DD'),
    userIsCardOwner: !isPartners,
    canReOrderCard: !isPartners,
    clearing: clearingNumber,
    accountNumber,
    enrollments: Object.keys(phones) as AppWalletType[],
    inAppWallets: [APPLE_PAY, GOOGLE_PAY].map((type) => ({
      type,
      cardRefId: `${cardCombinedKey}-in-${type}`,
    })),
    tokens: Object.entries(phones).map(([type, deviceName]) => ({
      type: type as AppWalletType,
      deviceName,
      status: PaymentCardTokenStatus.ACTIVE,
      tokenId: `${cardCombinedKey}-${type}`,
      walletId: `wallet-${type}`,
    })),
    cardPermissions: { blockAllowed: true },
  };
};

const getCards = keep(() => cardFacts.map(createCard));

const change = (cardCombinedKey: string, changes: Partial<DemoCard>) => {
  const cards = getCards();
  const index = cards.findIndex((card) => card.cardCombinedKey === cardCombinedKey);
  const card = assertExists(cards[index], 'Expected a card of the demo');
  cards[index] = { ...card, ...changes };
  return card;
};

export const listPaymentCards = ({
  agreements,
  accounts,
}: ListPaymentCardsPayload): ListPaymentCardsResponse => ({
  cards: getCards()
    .filter(
      (card) =>
        agreements?.includes(card.agreementCombinedKey) ||
        accounts?.includes(card.accountCombinedKey),
    )
    .map((card) => ({ ...card, accountName: getAccount(card.accountCombinedKey).accountName })),
});

/** A new card on its way to the customer. */
export const addOrderedCard = ({ accountCombinedKey, cardTypeId }: OrderCardPayload) => {
  const cards = getCards();
  const isVisa = getCardTypeName(accountCombinedKey, cardTypeId).startsWith('Visa');
  const card = createCard(
    {
      ...(isVisa ? visa : mastercard),
      account: accountCombinedKey as DemoAccount,
      number: isVisa ? '457199xxxxxx3307' : '517014xxxxxx9158',
      cardPlastType: isVisa
        ? CardPlastTypeMock.MOCK_REF_DEBIT_DARK
        : CardPlastTypeMock.MOCK_REF_MASTER,
      status: PaymentCardStatus.ORDERED,
    },
    cards.length,
  );
  cards.push({ ...card, canReOrderCard: false });
};

/** In the customer's phones, too. */
export const blockCard = (cardCombinedKey: string) => {
  const { tokens } = change(cardCombinedKey, { status: PaymentCardStatus.BLOCKED });
  const { BLOCKED } = PaymentCardTokenStatus;
  change(cardCombinedKey, { tokens: tokens.map((token) => ({ ...token, status: BLOCKED })) });
};

/** The old card works until the new one is there. */
export const replaceCard = (cardCombinedKey: string) => {
  const card = change(cardCombinedKey, { canReOrderCard: false });
  getCards().push({
    ...card,
    id: `${card.id}1`,
    cardCombinedKey: `${cardCombinedKey}-new`,
    status: PaymentCardStatus.ORDERED,
    expirationDate: dateUtc().add(4, 'year').endOf('month').format('YYYY-MM-DD'),
    canReOrderCard: false,
    enrollments: [],
    tokens: [],
  });
};

export const removeCardToken = ({ tokenId }: RemoveTokenPaymentCardPayload) => {
  const card = getCards().find(({ tokens }) => tokens.some((token) => token.tokenId === tokenId));
  const { cardCombinedKey, tokens } = assertExists(card, 'Expected a card in a wallet');
  const kept = tokens.filter((token) => token.tokenId !== tokenId);
  change(cardCombinedKey, { tokens: kept, enrollments: kept.map(({ type }) => type) });
};
