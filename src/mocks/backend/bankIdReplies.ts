import { BankIdNorwayStatus, type BlockNorwayBankIdPayload } from '~/api/types/bankId';
import { keep } from '~/mocks/customer/keep';
import { listBankIdNoResponseStub } from '~/mocks/stubs/bankId/bankIdNorway';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

const getOwn = keep(() => ({ bankId: listBankIdNoResponseStub() }));

export const listNorwegianBankId: MakeReply = () => replyFromRequest(() => getOwn().bankId);

export const blockNorwegianBankId: MakeReply = () =>
  replyFromRequest(({ bankId }: BlockNorwayBankIdPayload) => {
    const own = getOwn();
    if (own.bankId.bankId === bankId) {
      own.bankId = { ...own.bankId, status: BankIdNorwayStatus.BLOCKED };
    }
    return {};
  });
