import type { AcquireBankIdAccessResponse } from '~/api/types/bankId';
import { isAndroid } from '~/base/config/deviceInfo';
import { assertIsDefined } from '~/base/errors/errors';
import { openThirdPartyApp } from '~/base/helpers/openThirdPartyApp';
import { getRedirectUri } from '~/base/helpers/urls';
import { UNIVERSAL_LINK_REDIRECT_PATH } from '~/ui/scenes/signing/shared/UNIVERSAL_LINK_REDIRECT_PATH';

/** The BankID app reads the way back as it stands: it decodes nothing. */
export const constructAppRedirectLink = (link: string) =>
  `${link}&redirect=${getRedirectUri(UNIVERSAL_LINK_REDIRECT_PATH)}`;

export const openBankIdApp = ({ universalLink, bankIdLink, url }: AcquireBankIdAccessResponse) => {
  assertIsDefined(universalLink, 'Expected universalLink to be defined');
  assertIsDefined(bankIdLink, 'Expected bankIdLink to be defined');
  return openThirdPartyApp({
    redirectLink: constructAppRedirectLink(isAndroid() ? bankIdLink : universalLink),
    fallbackUrl: url,
  });
};
