import { bytesToBase64Url } from './base64';
import { randomBytes } from './randomBytes';
import { sha256 } from './sha256';

/** What one login attempt proves itself with (RFC 7636). */
export type PkceBundle = {
  codeVerifier: string;
  codeChallenge: string;
  codeChallengeMethod: string;
};

export const createCodeChallenge = (codeVerifier: string) => bytesToBase64Url(sha256(codeVerifier));

export const createPkceBundle = async (): Promise<PkceBundle> => {
  const codeVerifier = bytesToBase64Url(randomBytes(32));
  return {
    codeVerifier,
    codeChallenge: createCodeChallenge(codeVerifier),
    codeChallengeMethod: 'S256',
  };
};
