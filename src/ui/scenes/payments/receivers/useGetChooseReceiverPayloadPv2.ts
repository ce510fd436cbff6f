import {
  isForeignTransferReceiver,
  isGiroReceiver,
  isTransferReceiver,
} from '~/api/guards/receiverGuards';
import { Country } from '~/api/types/Country';
import type {
  ForeignTransferReceiver,
  GiroReceiver,
  Receiver,
  TransferReceiver,
} from '~/api/types/receivers';
import { createLogger } from '~/base/createLogger';
import { useIntl } from '~/content/formatting/useIntl';
import { PaymentDomesticTransferType } from '../shared/PaymentDomesticTransferType';
import {
  PaymentDKGiroTransferType,
  PaymentSEGiroTransferType,
} from '../shared/PaymentGiroTransferTypes';
import type { PaymentPayload } from '../shared/PaymentPayload';
import { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { PaymentTransferType } from '../shared/PaymentTransferType';

const logger = createLogger('receiverAccountHooks');

const chooseTransferReceiverPayloadPv2 = ({
  id,
  name,
  moneyTransfer: { creditAccount, transactionNoteSender, transactionNoteReceiver },
}: TransferReceiver): PaymentPayload => ({
  type: PaymentTransferType.DOMESTIC,
  domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
  payloadType: PaymentPayloadType.NORMAL,
  values: {
    accountNumber: creditAccount.number,
    clearingNumber: creditAccount.clearingNumber,
    receiverId: id,
    transactionNoteSender,
    transactionNoteReceiver,
    name,
  },
});

const chooseGiroReceiverNorwayPayloadPv2 = ({
  id,
  name,
  giroPayment: { giroData, transactionNoteSender },
}: GiroReceiver): PaymentPayload => ({
  type: PaymentTransferType.EXTERNAL_NO,
  domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
  payloadType: PaymentPayloadType.NORMAL,
  values: {
    giroNumberNO: giroData.giroNumber,
    advisText: giroData.advisText,
    kid: giroData.kid,
    receiverId: id,
    transactionNoteSender,
    name,
  },
});

const chooseGiroReceiverDenmarkPayloadPv2 = (receiver: GiroReceiver): PaymentPayload => ({
  type: PaymentTransferType.PAYMENT_SLIP,
  paymentDKGiroTransferType: PaymentDKGiroTransferType.SAVED_RECEIVERS,
  payloadType: PaymentPayloadType.NORMAL,
  receiver,
});

const chooseGiroReceiverSwedenPayloadPv2 = ({
  id,
  name,
  giroPayment: { giroData },
}: GiroReceiver): PaymentPayload => ({
  type: PaymentTransferType.PAYMENT_SLIP,
  paymentSEGiroTransferType: PaymentSEGiroTransferType.USER_INPUT,
  payloadType: PaymentPayloadType.NORMAL,
  values: {
    receiverId: id,
    name,
    giroType: giroData.giroType,
    giroNumber: giroData.giroNumber,
    advisText: giroData.advisText,
  },
});

const chooseForeignTransferReceiverPayloadV2 = (
  { id, name, foreignTransfer }: ForeignTransferReceiver,
  payloadType: PaymentPayloadType = PaymentPayloadType.NORMAL,
): PaymentPayload => ({
  type: PaymentTransferType.FOREIGN,
  payloadType,
  values: {
    recipient_accountNumber: foreignTransfer.accountNumber,
    recipient_bank_bicSwift: foreignTransfer.bicSwift,
    recipient_name: foreignTransfer.recipientName,
    recipient_address: foreignTransfer.address,
    recipient_bank_name: foreignTransfer.bankName,
    recipient_countryCode: foreignTransfer.countryCode,
    recipient_bank_address: foreignTransfer.bankAddress,
    recipient_bank_bankCode: foreignTransfer.bankCode,
    messageToPayee: foreignTransfer.messageToPayee,
    ownText: foreignTransfer.ownText,
    receiverName: name,
    receiverId: id,
    // The form has a cost type of its own, which a key without a value would replace.
    ...(foreignTransfer.costType && { costType: foreignTransfer.costType }),
  },
});

const giroPayloads: Record<string, ((receiver: GiroReceiver) => PaymentPayload) | undefined> = {
  [Country.NO]: chooseGiroReceiverNorwayPayloadPv2,
  [Country.DK]: chooseGiroReceiverDenmarkPayloadPv2,
  [Country.FO]: chooseGiroReceiverDenmarkPayloadPv2,
  [Country.SE]: chooseGiroReceiverSwedenPayloadPv2,
};

/** Gives what a payment to a saved receiver is opened with. */
export const useGetChooseReceiverPayloadPv2 = () => {
  const { country } = useIntl();
  return (receiver: Receiver, payloadType?: PaymentPayloadType): PaymentPayload | undefined => {
    if (isTransferReceiver(receiver)) {
      return chooseTransferReceiverPayloadPv2(receiver);
    }
    if (isGiroReceiver(receiver) && giroPayloads[country]) {
      return giroPayloads[country](receiver);
    }
    if (isForeignTransferReceiver(receiver)) {
      return chooseForeignTransferReceiverPayloadV2(receiver, payloadType);
    }
    logger.warn('Unsupported receiver', { id: receiver.id });
    return undefined;
  };
};
