import type { TinkThirdPartyAppAuthenticationPayload } from '~/api/types/tink';
import { assertIsDefined } from '~/base/errors/errors';
import { hasValue } from './plainValueGuards';

type Payload = TinkThirdPartyAppAuthenticationPayload;

export const isTinkThirdPartyAppAuthenticationPayloadMobile = (
  payload: unknown,
): payload is Required<Pick<Payload, 'android' | 'ios'>> =>
  hasValue(payload, 'android') && hasValue(payload, 'ios');

export const isTinkThirdPartyAppAuthenticationPayloadDesktop = (
  payload: unknown,
): payload is Required<Pick<Payload, 'desktop'>> => hasValue(payload, 'desktop');

/** The same text holds a list of fields while the other bank asks for something else. */
export const isTinkThirdPartyAppAuthenticationPayload = (value: unknown): value is Payload =>
  isTinkThirdPartyAppAuthenticationPayloadMobile(value) ||
  isTinkThirdPartyAppAuthenticationPayloadDesktop(value);

/** Where the customer goes on at the other bank: in its app, or on its page. */
export const parseSupplementalInformation = (text: string | undefined): Payload => {
  assertIsDefined(text, 'Supplemental information not defined');
  const payload: unknown = JSON.parse(text);
  if (!isTinkThirdPartyAppAuthenticationPayload(payload)) {
    throw new Error('Invalid supplemental information for redirect flow');
  }
  return payload;
};
