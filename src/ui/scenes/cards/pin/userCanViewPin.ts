import { type PaymentCard, PaymentCardStatus } from '~/api/types/cards';

export const userCanViewPin = ({ userIsCardOwner, status }: PaymentCard) =>
  userIsCardOwner && status === PaymentCardStatus.GIVEN;
