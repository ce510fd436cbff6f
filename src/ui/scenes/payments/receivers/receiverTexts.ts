import {
  isForeignTransferReceiver,
  isGiroReceiver,
  isTransferReceiver,
} from '~/api/guards/receiverGuards';
import { Country } from '~/api/types/Country';
import type { GiroData } from '~/api/types/giro';
import type { Receiver } from '~/api/types/receivers';
import type { I18n } from '~/content/formatting/i18n';
import { getInitialsForName } from '~/ui/components/badges/getInitialsForName';

export type ReceiverTexts = {
  /** Empty for a receiver without a name. */
  initials: string;
  nameLabel: string;
  numberLabel: string;
};

const getGiroNumberLabel = (
  { giroNumber, giroType }: GiroData,
  { country, formatGiroNumber }: I18n,
  ocr?: string,
) => {
  switch (country) {
    case Country.DK:
    case Country.FO:
      return formatGiroNumber({ giroNumber, giroType, ocr });
    case Country.NO:
    case Country.SE:
      return giroNumber;
    default:
      throw new Error(`Provided country not supported: ${country}`);
  }
};

const getNumberLabel = (receiver: Receiver, intl: I18n, ocr?: string) => {
  if (isTransferReceiver(receiver)) {
    const { number, clearingNumber } = receiver.moneyTransfer.creditAccount;
    return intl.formatAccountAndClearingNumber(number, clearingNumber);
  }
  if (isGiroReceiver(receiver)) {
    return getGiroNumberLabel(receiver.giroPayment.giroData, intl, ocr);
  }
  if (isForeignTransferReceiver(receiver)) {
    return receiver.foreignTransfer.accountNumber;
  }
  throw new Error('Unsupported receiver');
};

/** What a saved receiver is called. `ocr` is the reference that belongs to a Danish giro number. */
export const parseReceiverOptions = (
  receiver: Receiver,
  intl: I18n,
  ocr?: string,
): ReceiverTexts => ({
  initials: getInitialsForName(receiver.name || ' '),
  nameLabel: receiver.name,
  numberLabel: getNumberLabel(receiver, intl, ocr),
});
