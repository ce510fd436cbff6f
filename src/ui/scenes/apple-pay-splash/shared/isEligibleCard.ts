import { AppWalletType, type PaymentCard, PaymentCardStatus } from '~/api/types/cards';

/** Whether the customer may pay with the card through Apple Pay. */
export const isEligibleCard = ({ userIsCardOwner, status, inAppWallets }: PaymentCard) =>
  userIsCardOwner &&
  status === PaymentCardStatus.GIVEN &&
  inAppWallets.some(({ type }) => type === AppWalletType.APPLE_PAY);
