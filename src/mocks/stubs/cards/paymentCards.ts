import {
  AppWalletType,
  type ListPaymentCardsPayload,
  type ListPaymentCardsResponse,
  type PaymentCard,
  PaymentCardStatus,
  PaymentCardTokenStatus,
  PaymentCardType,
} from '~/api/types/cards';
import { getMockAccountCombinedKeyFromAgreement } from '~/mocks/stubs/accounts/listAccountsResponse';
import {
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import {
  ACCOUNT_NUMBER,
  acceptableMockNames,
  CLEARING_NUMBER,
} from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';
import { CardPlastTypeMock } from './CardPlastTypeMock';

const { APPLE_PAY, GOOGLE_PAY, FITBIT_PAY } = AppWalletType;

export const paymentCardStub = stub<PaymentCard>((fake, overrides) => {
  const enrollments = overrides.enrollments ?? [APPLE_PAY, GOOGLE_PAY];
  const cardOwner = fake.pick(acceptableMockNames);
  const inAppWallets = enrollments.map((type) => ({ type, cardRefId: fake.uuid() }));
  const tokens = enrollments.map((type) => ({
    deviceName: cardOwner,
    status: PaymentCardTokenStatus.ACTIVE,
    tokenId: fake.uuid(),
    type,
    walletId: fake.uuid(),
  }));
  return {
    id: fake.uuid(),
    cardCombinedKey: fake.uuid(),
    agreementCombinedKey: fake.uuid(),
    accountCombinedKey: fake.uuid(),
    maskedCardNumber: '517014xxxxxx8531',
    type: PaymentCardType.DEBIT,
    brand: 'Visa',
    brandDisplayName: 'Visa',
    status: PaymentCardStatus.GIVEN,
    cardOwner,
    expirationDate: fake.past(1, '2021-04-01').toISOString(),
    userIsCardOwner: true,
    canReOrderCard: true,
    clearing: CLEARING_NUMBER,
    accountNumber: ACCOUNT_NUMBER,
    accountName: fake.accountName(),
    enrollments,
    inAppWallets,
    tokens,
    cardPlastType: '457199',
    cardPermissions: { blockAllowed: fake.coin() },
    ...overrides,
  };
});

const cardFake = createFakerInstance();

const createDemoCard = (agreementCombinedKey: string, overrides: Partial<PaymentCard>) =>
  paymentCardStub(
    {
      agreementCombinedKey,
      accountCombinedKey: getMockAccountCombinedKeyFromAgreement(agreementCombinedKey),
      ...overrides,
    },
    cardFake,
  );

const createWallet = () => ({ type: APPLE_PAY, cardRefId: cardFake.uuid() });

const demoCards: readonly PaymentCard[] = [
  createDemoCard(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A, {
    type: PaymentCardType.DEBIT,
    enrollments: [APPLE_PAY],
    inAppWallets: [],
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_DARK,
  }),
  createDemoCard(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B, {
    type: PaymentCardType.DEBIT,
    enrollments: [],
    inAppWallets: [createWallet()],
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_DARK,
    status: PaymentCardStatus.BLOCKED,
    userIsCardOwner: false,
  }),
  createDemoCard(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A, {
    type: PaymentCardType.CREDIT,
    enrollments: [APPLE_PAY, GOOGLE_PAY],
    inAppWallets: [],
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT,
  }),
  createDemoCard(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A, {
    type: PaymentCardType.CREDIT,
    enrollments: [],
    inAppWallets: [createWallet()],
    cardPlastType: CardPlastTypeMock.MOCK_REF_MASTER,
    brandDisplayName: 'Mastercard',
  }),
  createDemoCard(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B, {
    type: PaymentCardType.DEBIT,
    enrollments: [],
    inAppWallets: [createWallet()],
    cardPlastType: CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT_NO_CHIP,
    status: PaymentCardStatus.RECEIVED,
    userIsCardOwner: false,
  }),
  createDemoCard(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B, {
    type: PaymentCardType.CREDIT,
    enrollments: [APPLE_PAY, GOOGLE_PAY, FITBIT_PAY],
    inAppWallets: [],
    cardPlastType: CardPlastTypeMock.MOCK_REF_UNKNOWN,
    status: PaymentCardStatus.CANCELLED,
    userIsCardOwner: false,
  }),
];

/** All cards, whatever the agreements, or those of the accounts asked for. */
export const paymentCardListStub = (
  payload: ListPaymentCardsPayload,
): ListPaymentCardsResponse => ({
  cards:
    'agreements' in payload
      ? demoCards
      : demoCards.filter(({ accountCombinedKey }) =>
          payload.accounts?.includes(accountCombinedKey),
        ),
});

export const paymentRemarkResponseStub = () => createFakerInstance().coin();
