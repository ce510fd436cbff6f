import type MockAdapter from 'axios-mock-adapter';
import {
  AuthEndpoint,
  type AuthorizationCodeReply,
  AuthStatusCode,
  type TokenReply,
} from '~/api/auth/AuthApi';
import { bytesToBase64Url } from '~/platform/crypto/base64';

const toSegment = (text: string) => bytesToBase64Url(new TextEncoder().encode(text));

// Tokens in their usual form and length. Nobody reads or checks them, and no bank has made them.
const header = { typ: 'JWT', alg: 'RS256', kid: 'demo'.repeat(8) };
const token = `${toSegment(JSON.stringify({ ...header, x5t: 'thumbprint'.repeat(5) }))}.`;
const signedToken = [
  JSON.stringify(header),
  JSON.stringify({ sub: 'demo', iss: 'demo', note: 'demo '.repeat(116) }),
  'demo'.repeat(64),
]
  .map(toSegment)
  .join('.');

export const getAuthorizationCodeResponseStub: AuthorizationCodeReply = {
  code: AuthStatusCode.OK,
  message: '1234567890',
};

/** A JSON text, quotes included. */
export const signTokenResponseStub = JSON.stringify(signedToken);

export const tokenResponseStub: TokenReply = { access_token: token, refresh_token: token };

/** Lets the adapter answer as the authorisation server: every login succeeds. */
export const mockAuthApi = (adapter: MockAdapter): void => {
  adapter.onPost(AuthEndpoint.TOKEN).reply(200, tokenResponseStub);
  adapter.onPost(AuthEndpoint.SIGN_TOKEN).reply(200, signTokenResponseStub);
  adapter.onPost(AuthEndpoint.GET_AUTHORIZATION_CODE).reply(200, getAuthorizationCodeResponseStub);
};
