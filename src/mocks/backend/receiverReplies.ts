import { isGiroReceiver, isTransferReceiver } from '~/api/guards/receiverGuards';
import { Country } from '~/api/types/Country';
import { GiroSystemTypeSE } from '~/api/types/enums';
import {
  type Receiver,
  type ReceiverPayload,
  ReceiverType,
  type SearchReceiversPayload,
} from '~/api/types/receivers';
import appConfig from '~/app/appConfig';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import {
  createReceiverResponse,
  searchReceiversPrivateResponseStub,
  updateReceiverResponse,
} from '~/mocks/stubs/receivers/receiverReplies';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

const RECEIVERS = 60;
const NORWEGIAN_ACCOUNT_LENGTH = 11;

const fake = createFakerInstance();

const swedishGiro = () => {
  const isBankgiro = fake.coin();
  return {
    giroNumber: isBankgiro ? `5${fake.digits(7)}` : `${fake.whole(1, 9)}${fake.digits(6)}`,
    giroType: isBankgiro ? GiroSystemTypeSE.BANKGIRO : GiroSystemTypeSE.PLUSGIRO,
    advisText: 'Faktura',
  };
};

/** Every country has its own numbers. */
const withLocalNumbers = (receiver: Receiver): Receiver => {
  const { country } = appConfig.interception;
  const isNorwegian = country === Country.NO;
  if (isTransferReceiver(receiver) && isNorwegian) {
    const number = `6690${fake.digits(NORWEGIAN_ACCOUNT_LENGTH - 4)}`;
    const creditAccount = { number, clearingNumber: number.slice(0, 4) };
    return { ...receiver, moneyTransfer: { ...receiver.moneyTransfer, creditAccount } };
  }
  if (isGiroReceiver(receiver) && (isNorwegian || country === Country.SE)) {
    const giroData = isNorwegian
      ? { giroNumber: fake.digits(NORWEGIAN_ACCOUNT_LENGTH), advisText: 'Faktura' }
      : swedishGiro();
    return { ...receiver, giroPayment: { ...receiver.giroPayment, giroData } };
  }
  return receiver;
};

let keptReceivers: readonly Receiver[] | undefined;

const getReceivers = () => {
  keptReceivers ??= searchReceiversPrivateResponseStub({
    receiverType: ReceiverType.ALL,
    pageSize: RECEIVERS,
  }).content.map(withLocalNumbers);
  return keptReceivers;
};

const kinds: Partial<Record<ReceiverType, keyof Receiver>> = {
  [ReceiverType.MONEY_TRANSFER]: 'moneyTransfer',
  [ReceiverType.GIRO_PAYMENT]: 'giroPayment',
  [ReceiverType.FOREIGN_TRANSFER]: 'foreignTransfer',
};

/** Some requests bring their paging in the query, and some everything. */
export const searchReceivers: MakeReply = () =>
  replyFromRequest((input: Partial<SearchReceiversPayload>, { params }: MockRequest) => {
    const { receiverType = ReceiverType.ALL, page = 0, pageSize = 10 } = { ...params, ...input };
    const kind = kinds[receiverType as ReceiverType];
    const found = getReceivers().filter((receiver) => !kind || receiver[kind]);
    const first = Number(page) * Number(pageSize);
    return {
      content: found.slice(first, first + Number(pageSize)),
      page: Number(page),
      pageSize: Number(pageSize),
      totalCount: found.length,
      totalPages: Math.ceil(found.length / Number(pageSize)),
    };
  });

/** As the back end does with the receiver of a payment that asks for it. */
export const saveReceiver = (payload: ReceiverPayload): Receiver => {
  const created = {
    ...createReceiverResponse(payload),
    ...payload,
    id: Math.max(...getReceivers().map(({ id }) => id)) + 1,
    isManual: true,
  };
  keptReceivers = [...getReceivers(), created];
  return created;
};

export const createReceiver: MakeReply = () => replyFromRequest(saveReceiver);

/** The app sends account numbers as the customer reads them. */
const withPlainNumber = ({ moneyTransfer }: ReceiverPayload): Partial<Receiver> =>
  moneyTransfer
    ? {
        moneyTransfer: {
          ...moneyTransfer,
          creditAccount: {
            ...moneyTransfer.creditAccount,
            number: moneyTransfer.creditAccount.number.replace(/\D/g, ''),
          },
        },
      }
    : {};

export const updateReceiver: MakeReply = () =>
  replyFromRequest((payload: ReceiverPayload, request) => {
    const id = Number(readFromUrl(request, 'UPDATE_RECEIVER', '[ID]'));
    keptReceivers = getReceivers().map((receiver) =>
      receiver.id === id ? { ...receiver, ...payload, ...withPlainNumber(payload), id } : receiver,
    );
    return updateReceiverResponse({ ...payload, id });
  });

export const deleteReceiver: MakeReply = () =>
  replyFromRequest((_, request) => {
    const id = Number(readFromUrl(request, 'DELETE_RECEIVER', '[ID]'));
    keptReceivers = getReceivers().filter((receiver) => receiver.id !== id);
    return {};
  });
