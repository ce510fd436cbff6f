import {
  CreditorConnectionActions,
  CreditorConnectionStatus,
  type EInvoiceSeCreditor,
  type EInvoiceSeCreditorConnection,
  type EInvoiceSeSignupLink,
  type ListEInvoiceSeAgreementCreditorsResponse,
  type ListEInvoiceSeAgreementsResponse,
  type ListEInvoiceSeCreditorsResponse,
} from '~/api/types/eInvoices';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { keep } from '~/mocks/customer/keep';
import { toSeed } from '~/mocks/customer/toSeed';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

const toDigits = (text: string) => String(Math.abs(toSeed(text)) % 10_000_000).padStart(8, '5');

const listCreditors = (): readonly EInvoiceSeCreditor[] =>
  Object.values(getDemoCustomer().creditors).map((senderName) => ({
    senderName,
    refGiroNumber: toDigits(senderName),
  }));

const connect = (creditor: EInvoiceSeCreditor): EInvoiceSeCreditorConnection => ({
  ...creditor,
  payerNumber: toDigits(`${creditor.senderName} payer`),
  status: CreditorConnectionStatus.ACTIVE,
  availableActions: [CreditorConnectionActions.CANCEL],
});

/** By the account holders who get e-invoices: who sends them. */
const getConnections = keep(
  () =>
    new Map([[MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A, listCreditors().slice(0, 2).map(connect)]]),
);

const readAgreement = (request: MockRequest) =>
  readFromUrl(request, 'LIST_E_INVOICE_SE_AGREEMENT_CREDITORS', '[AGREEMENT_COMBINED_KEY]');

export const listSwedishInvoiceAgreements: MakeReply = () =>
  replyFromRequest(
    ({ agreements }: { agreements: readonly string[] }): ListEInvoiceSeAgreementsResponse => ({
      agreements: agreements.map((agreementCombinedKey) => ({
        agreementCombinedKey,
        hasEfakturaAgreement: getConnections().has(agreementCombinedKey),
        eGiroAddress: getDemoCustomer().email,
      })),
    }),
  );

export const createSwedishInvoiceAgreement: MakeReply = () =>
  replyFromRequest(({ agreement }: { agreement: string }) =>
    changeWhenSigned(signingBundleOperationStub(), () => getConnections().set(agreement, [])),
  );

export const removeSwedishInvoiceAgreement: MakeReply = () =>
  replyFromRequest((_, request) => {
    const agreement = readFromUrl(
      request,
      'REMOVE_E_INVOICE_SE_AGREEMENT',
      '[AGREEMENT_COMBINED_KEY]',
    );
    return changeWhenSigned(signingBundleOperationStub(), () => getConnections().delete(agreement));
  });

export const listSwedishInvoiceCreditors: MakeReply = () =>
  replyFromRequest((): ListEInvoiceSeCreditorsResponse => ({ creditors: listCreditors() }));

export const listSwedishInvoiceConnections: MakeReply = () =>
  replyFromRequest(
    (_, request): ListEInvoiceSeAgreementCreditorsResponse => ({
      creditorConnections: getConnections().get(readAgreement(request)) ?? [],
    }),
  );

export const removeSwedishInvoiceCreditor: MakeReply = () =>
  replyFromRequest((_, request) => {
    const agreement = readAgreement(request);
    const connections = getConnections().get(agreement) ?? [];
    getConnections().set(
      agreement,
      connections.map((connection) =>
        connection.refGiroNumber === request.params?.giroNumber
          ? { ...connection, status: CreditorConnectionStatus.CANCEL, availableActions: [] }
          : connection,
      ),
    );
    return {};
  });

/** The demo has no page of a creditor: whoever opens it is connected. */
export const createSwedishInvoiceSignupLink: MakeReply = () =>
  replyFromRequest((_, request): EInvoiceSeSignupLink => {
    const key = 'CREATE_E_INVOICE_SE_CREDITOR_SIGNUP_LINK';
    const agreement = readFromUrl(request, key, '[AGREEMENT_COMBINED_KEY]');
    const refGiroNumber = readFromUrl(request, key, '[REF_GIRO_NUMBER]');
    const connections = getConnections().get(agreement) ?? [];
    const creditor = listCreditors().find((other) => other.refGiroNumber === refGiroNumber);
    if (creditor && !connections.some((other) => other.refGiroNumber === refGiroNumber)) {
      getConnections().set(agreement, [...connections, connect(creditor)]);
    }
    return { signUpLink: 'https://creditor.invalid/e-invoice', useTicket: true, ticket: 'demo' };
  });
