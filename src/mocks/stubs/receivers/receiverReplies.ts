/*
 * Answers searches for receivers and changes to them. All receivers come from the stubs, fed by
 * one generator that goes on from call to call, so that repeated searches bring other records.
 * Nothing is stored: a receiver created here is returned once and not found again by a search.
 */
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
/**
 * The first id handed out is 18. Searches and new receivers share the count, so no id among them
 * comes twice.
 */
let lastId = 17;

const getNextId = () => {
  lastId += 1;
  return lastId;
};

type AnyReceiverKind =
  typeof transferReceiverStub | typeof giroReceiverDenmarkStub | typeof foreignTransferReceiverStub;

const createContent = (pageSize: number, kinds: readonly AnyReceiverKind[]): Receiver[] =>
  Array.from({ length: pageSize }, () => {
    // The fallback is for an empty list of kinds, from which nothing can be picked.
    const create = fake.pick(kinds) ?? transferReceiverStub;
    // The generator is passed along because the stub would otherwise start a new one and repeat
    // the same receiver on the whole page.
    return create({ id: getNextId() }, fake);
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
      // With no type given, or another one, the page mixes all three kinds.
      return [transferReceiverStub, giroReceiverDenmarkStub, foreignTransferReceiverStub];
  }
};

/**
 * The numbers may arrive as text and are converted. The page number is merely echoed, and the
 * totals are drawn apart from each other and from the page size.
 */
export const searchReceiversPrivateResponseStub = ({
  receiverType,
  page,
  pageSize = 10,
}: Partial<SearchReceiversPayload>): SearchReceiversResponse => ({
  content: createContent(Number(pageSize), getKinds(receiverType)),
  page: Number(page ?? 0),
  pageSize: Number(pageSize),
  totalCount: fake.whole(450, 550),
  totalPages: fake.whole(20, 50),
});

/** A new giro receiver has other payment details than those sent. */
export const createReceiverResponse = (payload: ReceiverPayload): Receiver => {
  const { name, agreementCombinedKey } = payload;
  if (isTransferReceiverPayload(payload)) {
    const { moneyTransfer } = payload;
    // The id is taken only after the payload is recognised, so a payload that is refused uses none
    // up.
    const overrides = { id: getNextId(), name, agreementCombinedKey, moneyTransfer };
    return transferReceiverStub(overrides as object, fake);
  }
  if (isGiroReceiverPayload(payload)) {
    const overrides = { id: getNextId(), name, agreementCombinedKey };
    return giroReceiverDenmarkStub(overrides as object, fake);
  }
  // Reached by a payload that is neither a transfer nor a giro payment.
  throw new Error('Not yet implemented (createReceiverResponse) for payload');
};

/**
 * Keeps the id that was sent, where creating assigns a new one. What is not passed on here is
 * drawn anew.
 */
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
