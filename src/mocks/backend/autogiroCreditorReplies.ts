import type {
  AutoGiroCreditorDetails,
  ListAutogiroCreditorsPayload,
  ListAutogiroCreditorsResponse,
  ListAutogiroSectorsResponse,
} from '~/api/types/paymentAgreements';
import { formatSwedishBankGiroNumber } from '~/content/formatting/formatSwedishGiroNumber';
import {
  bankgiroSectors,
  createCorporateIdNumber,
  findBankgiroCreditor,
  getBankgiroCreditors,
} from '~/mocks/customer/bankgiroCreditors';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

export const listAutogiroSectors: MakeReply = () =>
  replyFromRequest((): ListAutogiroSectorsResponse => ({ creditorSectors: bankgiroSectors }));

export const listAutogiroCreditors: MakeReply = () =>
  replyFromRequest(
    ({ sectorId, name = '' }: ListAutogiroCreditorsPayload): ListAutogiroCreditorsResponse => ({
      creditors: getBankgiroCreditors()
        .filter((creditor) => creditor.sectorId === sectorId)
        .filter((creditor) => creditor.name.toLowerCase().includes(name.toLowerCase()))
        .map((creditor) => ({
          name: creditor.name,
          bgNumber: formatSwedishBankGiroNumber(creditor.bgNumber),
          postalAddress: creditor.town,
        })),
      moreData: false,
    }),
  );

export const getAutogiroCreditorDetails: MakeReply = () =>
  replyFromRequest((_, request): AutoGiroCreditorDetails => {
    const creditor = findBankgiroCreditor(
      readFromUrl(request, 'GET_AUTOGIRO_CREDITOR_DETAILS', '[BG_NUMBER]'),
    );
    if (!creditor) {
      throw { statusCode: 404, title: 'Okänt bankgironummer.' };
    }
    const { name, bgNumber, payerNumberDescription } = creditor;
    return {
      name,
      bgNumber: formatSwedishBankGiroNumber(bgNumber),
      creditorCorporateIdNumber: createCorporateIdNumber(bgNumber),
      payerNumberDescription,
    };
  });
