import {
  isForeignTransferReceiver,
  isGiroReceiver,
  isTransferReceiver,
} from '~/api/guards/receiverGuards';
import { type Receiver, ReceiverType } from '~/api/types/receivers';

/** Receivers without a name come last. */
export const sortAlphabetically = (a: string | undefined, b: string | undefined) => {
  if (!a) {
    return 1;
  }
  return b ? a.toLocaleUpperCase().localeCompare(b.toLocaleUpperCase()) : -1;
};

const hasListedKind = (receiver: Receiver, receiverType: ReceiverType) => {
  switch (receiverType) {
    case ReceiverType.MONEY_TRANSFER:
      return isTransferReceiver(receiver);
    case ReceiverType.GIRO_PAYMENT:
      return isGiroReceiver(receiver);
    case ReceiverType.FOREIGN_TRANSFER:
      return isForeignTransferReceiver(receiver);
    default:
      return (
        isTransferReceiver(receiver) ||
        isGiroReceiver(receiver) ||
        isForeignTransferReceiver(receiver)
      );
  }
};

/** Of what the back end knows, customers see whom they saved themselves. */
export const listReceivers = (receivers: readonly Receiver[], receiverType: ReceiverType) =>
  receivers
    .filter((receiver) => receiver.isManual && hasListedKind(receiver, receiverType))
    .sort((a, b) => sortAlphabetically(a.name, b.name));
