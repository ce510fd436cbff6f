import type {
  AcquireBankIdAccessResponse,
  GetBankIdListAndBlockUrlResponse,
} from '~/api/types/bankId';
import type { SigningBundleOperation } from '~/api/types/signing';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

const START_PAGE = 'https://www.bankid.invalid/en';
const orderQuery = 'activationtoken=1234&clientorderref=1234';

export const orderBankIdSeResponseStub = (): AcquireBankIdAccessResponse => ({
  url: 'any',
  universalLink: 'any',
  bankIdLink: 'any',
});

export const getBankIdListAndBlockUrlResponseStub = (): GetBankIdListAndBlockUrlResponse => ({
  url: START_PAGE,
});

export const grantBankIdAccessStub = (): SigningBundleOperation => signingBundleOperationStub();

export const acquireBankIdAccessStub = (): AcquireBankIdAccessResponse => ({
  url: START_PAGE,
  bankIdLink: `bankid:///?${orderQuery}`,
  universalLink: `https://app.bankid.invalid/?${orderQuery}`,
});

const qrCode =
  'iVBORw0KGgoAAAANSUhEUgAAABUAAAAVCAAAAACMfPpKAAAAGXRFWHRUaXRsZQAgICAgICAgICAgICAgICAgICAgGAw7/AAAAGxJREFUeNpdkQEOwDAIAvn/p5lRYdgm65SgXltgFmvVBkRewsSbAXTWfyubdYdXnT5WPIjRNxjAgyB/hG0x0UiiZVQuT+dIIOA3bzX2o90ynrkPoCpcqLPSDWKKb+HcjpGTiDhBni4fJhhG+wBTFdQsoUNKSQAAAABJRU5ErkJggg==';

/** The back end calls the picture a JPEG, whatever it is. */
export const getMobileBankIdAuthQrCodeResponseStub = () => `data:image/jpeg;base64, ${qrCode}`;
