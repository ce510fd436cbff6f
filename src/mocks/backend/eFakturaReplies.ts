import {
  type CreateEinvoiceAgreementPayload,
  type EinvoiceCreditorBlockPayload,
  EinvoiceCreditorStatus,
  type ListEinvoiceAgreementsResponse,
  type UpdateEInvoiceAgreementPayload,
} from '~/api/types/eInvoices';
import { getEFaktura } from '~/mocks/customer/eFaktura';
import { getHolderName } from '~/mocks/customer/holders';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

export const listEinvoiceAgreements: MakeReply = () =>
  replyFromRequest(
    ({ agreements }: { agreements: readonly string[] }): ListEinvoiceAgreementsResponse => ({
      agreements: agreements.map((agreementCombinedKey) => {
        const { receiver } = getEFaktura(agreementCombinedKey);
        return {
          agreementCombinedKey,
          isSignedUp: receiver !== undefined,
          primaryOwnerName: getHolderName(agreementCombinedKey),
          receiver,
        };
      }),
    }),
  );

export const listEinvoiceCreditors: MakeReply = () =>
  replyFromRequest(
    ({ agreementCombinedKey }: { agreementCombinedKey: string }) =>
      getEFaktura(agreementCombinedKey).creditors,
  );

/** Signs up whoever hasn't yet; what the request leaves out stays as it is. */
export const saveEinvoiceAgreement: MakeReply = () =>
  replyFromRequest((request: CreateEinvoiceAgreementPayload & UpdateEInvoiceAgreementPayload) => {
    const eFaktura = getEFaktura(request.agreementCombinedKey);
    const { receiver } = eFaktura;
    eFaktura.receiver = {
      isAutomaticEInvoiceActive:
        request.enableEInvoices ?? receiver?.isAutomaticEInvoiceActive ?? true,
      emailAddress: request.emailAddress ?? receiver?.emailAddress ?? '',
      phone: request.mobileNumber ?? receiver?.phone,
      notification: {
        isSmsOnDelivery: false,
        isSmsOnDueDate: false,
        ...receiver?.notification,
        isEmailOnDelivery:
          request.emailNotifications ?? receiver?.notification?.isEmailOnDelivery ?? false,
      },
    };
    return {};
  });

export const blockEinvoiceCreditor: MakeReply = () =>
  replyFromRequest(
    ({ agreementCombinedKey, block, creditorIdentifier }: EinvoiceCreditorBlockPayload) => {
      const eFaktura = getEFaktura(agreementCombinedKey);
      const status = block ? EinvoiceCreditorStatus.BLOCKED : EinvoiceCreditorStatus.UNBLOCKED;
      eFaktura.creditors = eFaktura.creditors.map((creditor) =>
        creditor.identifier === creditorIdentifier ? { ...creditor, status } : creditor,
      );
      return {};
    },
  );
