import {
  AppWalletType,
  type PaymentCard,
  PaymentCardStatus,
  PaymentCardTokenStatus,
  PaymentCardType,
} from '~/api/types/cards';
import {
  ACCOUNT_NUMBER,
  acceptableMockNames,
  CLEARING_NUMBER,
} from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

const { APPLE_PAY, GOOGLE_PAY } = AppWalletType;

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
