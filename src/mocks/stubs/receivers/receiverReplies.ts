import { isGiroReceiverPayload, isTransferReceiverPayload } from '~/api/guards/receiverGuards';
import {
  type Receiver,
  type ReceiverPayload,
  ReceiverType,
  type SearchReceiversPayload,
  type SearchReceiversResponse,
} from '~/api/types/receivers';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import {
  foreignTransferReceiverStub,
  giroReceiverDenmarkStub,
  transferReceiverStub,
} from './receiverStubs';

const fake = createFakerInstance();
let lastId = 17;

const getNextId = () => {
  lastId += 1;
  return lastId;
};

type ReceiverKind = typeof transferReceiverStub | typeof giroReceiverDenmarkStub;
type AnyReceiverKind = ReceiverKind | typeof foreignTransferReceiverStub;
type Paging = { readonly page?: number; readonly pageSize?: number };

const createContent = (
  pageSize: number,
  kinds: readonly AnyReceiverKind[],
  overrides: Partial<Receiver>,
): Receiver[] =>
  Array.from({ length: pageSize }, () => {
    const id = getNextId();
    const create = fake.pick(kinds) ?? transferReceiverStub;
    return create({ id, ...overrides } as object, fake);
  });

export const getReceiversResponse = ({
  page,
  pageSize = 10,
  agreementCombinedKey,
}: Paging & { readonly agreementCombinedKey?: string } = {}): SearchReceiversResponse => ({
  content: createContent(Number(pageSize), [transferReceiverStub, giroReceiverDenmarkStub], {
    agreementCombinedKey,
  }),
  page: Number(page ?? 0),
  pageSize: Number(pageSize),
  totalCount: 500,
  totalPages: fake.whole(20, 50),
});

const getKinds = (receiverType?: ReceiverType): readonly AnyReceiverKind[] => {
  switch (receiverType) {
    case ReceiverType.MONEY_TRANSFER:
      return [transferReceiverStub];
    case ReceiverType.GIRO_PAYMENT:
      return [giroReceiverDenmarkStub];
    case ReceiverType.FOREIGN_TRANSFER:
      return [foreignTransferReceiverStub];
    default:
      return [transferReceiverStub, giroReceiverDenmarkStub, foreignTransferReceiverStub];
  }
};

const search = (
  { receiverType, page, pageSize = 10 }: Partial<SearchReceiversPayload> & Paging,
  overrides: Partial<Receiver>,
): SearchReceiversResponse => ({
  content: createContent(Number(pageSize), getKinds(receiverType), overrides),
  page: Number(page ?? 0),
  pageSize: Number(pageSize),
  totalCount: fake.whole(450, 550),
  totalPages: fake.whole(20, 50),
});

export const searchReceiversResponseStub = (
  parameters: Partial<SearchReceiversPayload> & Paging & { readonly filters: readonly string[] },
) => search(parameters, { agreementCombinedKey: parameters.filters[0] });

export const searchReceiversPrivateResponseStub = (
  parameters: Partial<SearchReceiversPayload> & Paging,
) => search(parameters, {});

/** A new giro receiver has other payment details than those sent. */
export const createReceiverResponse = (payload: ReceiverPayload): Receiver => {
  const { name, agreementCombinedKey } = payload;
  if (isTransferReceiverPayload(payload)) {
    const { moneyTransfer } = payload;
    const overrides = { id: getNextId(), name, agreementCombinedKey, moneyTransfer };
    return transferReceiverStub(overrides as object, fake);
  }
  if (isGiroReceiverPayload(payload)) {
    const overrides = { id: getNextId(), name, agreementCombinedKey };
    return giroReceiverDenmarkStub(overrides as object, fake);
  }
  throw new Error('Not yet implemented (createReceiverResponse) for payload');
};

export const updateReceiverResponse = (payload: ReceiverPayload): Receiver => {
  const { id, name } = payload;
  if (isTransferReceiverPayload(payload)) {
    return transferReceiverStub({ id, name, moneyTransfer: payload.moneyTransfer } as object, fake);
  }
  if (isGiroReceiverPayload(payload)) {
    return giroReceiverDenmarkStub({ id, name } as object, fake);
  }
  throw new Error('Not yet implemented (updateReceiverResponse) for payload');
};

export const deleteReceiversResponseStub = () => ({});
