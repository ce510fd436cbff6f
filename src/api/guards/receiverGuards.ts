import type {
  AccountAbroadTransferReceiver,
  ForeignTransferReceiver,
  GiroReceiver,
  Receiver,
  ReceiverPayload,
  TransferReceiver,
} from '~/api/types/receivers';
import { AssertionError, describeValue } from '~/base/errors/errors';
import { hasValue } from './plainValueGuards';

type PayloadWith<K extends keyof ReceiverPayload> = ReceiverPayload &
  Required<Pick<ReceiverPayload, K>>;

export const isTransferReceiver = (receiver: Receiver): receiver is TransferReceiver =>
  hasValue(receiver, 'moneyTransfer');

export const isGiroReceiver = (receiver: Receiver): receiver is GiroReceiver =>
  hasValue(receiver, 'giroPayment');

export const isForeignTransferReceiver = (
  receiver: Receiver,
): receiver is ForeignTransferReceiver => hasValue(receiver, 'foreignTransfer');

export const isAccountAbroadTransferReceiver = (
  receiver: Receiver,
): receiver is AccountAbroadTransferReceiver => hasValue(receiver, 'payFromAccountAbroadTransfer');

export const isTransferReceiverPayload = (
  payload: ReceiverPayload,
): payload is PayloadWith<'moneyTransfer'> => hasValue(payload, 'moneyTransfer');

export const isGiroReceiverPayload = (
  payload: ReceiverPayload,
): payload is PayloadWith<'giroPayment'> => hasValue(payload, 'giroPayment');

export const isForeignTransferReceiverPayload = (
  payload: ReceiverPayload,
): payload is PayloadWith<'foreignTransfer'> => hasValue(payload, 'foreignTransfer');

export function assertIsTransferReceiver(receiver: Receiver): asserts receiver is TransferReceiver {
  if (!isTransferReceiver(receiver)) {
    throw new AssertionError(`Unexpected transfer receiver: ${describeValue(receiver)}`);
  }
}

export function assertIsGiroReceiver(receiver: Receiver): asserts receiver is GiroReceiver {
  if (!isGiroReceiver(receiver)) {
    throw new AssertionError(`Unexpected giro receiver: ${describeValue(receiver)}`);
  }
}

export function assertIsForeignTransferReceiver(
  receiver: Receiver,
): asserts receiver is ForeignTransferReceiver {
  if (!isForeignTransferReceiver(receiver)) {
    throw new AssertionError(`Unexpected foreign transfer receiver: ${describeValue(receiver)}`);
  }
}
