import axios, { type AxiosInstance } from 'axios';
import { readAnswer } from '~/api/client/readAnswer';
import { retryRequestInterceptor } from '~/api/client/retryRequestInterceptor';
import { setupLogInterceptor } from '~/api/client/setupLogInterceptor';
import { createLogger } from '~/base/createLogger';

export const DEFAULT_TARN_SCOPE = 'tarn';

/**
 * Where logins inside the app end. The app never loads this address: it recognises it and takes the
 * code or the error from it.
 */
export const DEFAULT_LOGIN_REDIRECT_URL = 'https://pkce/';

/** The path of the app link that a login in the system's browser returns to. */
export const LOGIN_RETURN_PATH = '/mobile/login/approved';

export const AuthEndpoint = {
  SIGN_TOKEN: '/SignTokenSample',
  TOKEN: '/Token',
  GET_AUTHORIZATION_CODE: '/GetAuthorizationCode',
} as const;
export type AuthEndpoint = (typeof AuthEndpoint)[keyof typeof AuthEndpoint];

export const AuthStatusCode = {
  UNKNOWN_CLIENTID: 'unknown_clientid',
  BAD_SCOPE: 'bad_scope',
  UNKNOWN_CUSTOMER: 'unknown_customer',
  UNUSABLE_PIN: 'unusable_pin',
  INVALID_PIN: 'invalid_pin',
  EXPIRED_PIN: 'expired_pin',
  CHANGE_PIN: 'change_pin',
  INTERNAL_ERROR: 'internal_error',
  OK: 'ok',
} as const;
export type AuthStatusCode = (typeof AuthStatusCode)[keyof typeof AuthStatusCode];

export type TokenReply = { readonly access_token: string; readonly refresh_token?: string };

export type AuthorizationCodeReply = {
  readonly code: AuthStatusCode;
  /** The authorisation code; for any other status than "ok", a text for the customer. */
  readonly message: string;
};

type AuthApiConfig = {
  readonly baseUrl: string;
  readonly defaultHeaders: Readonly<Record<string, string>>;
};

/** The client of the access provider, which gives the tokens for the back end. */
export class AuthApi {
  readonly baseUrl: string;
  readonly httpInstance: AxiosInstance;

  constructor(
    { baseUrl, defaultHeaders }: AuthApiConfig,
    readonly clientId: string,
  ) {
    this.baseUrl = baseUrl;
    this.httpInstance = axios.create({
      baseURL: baseUrl,
      headers: defaultHeaders,
      timeout: 7000,
      transformResponse: [axios.defaults.transformResponse ?? [], readAnswer].flat(),
    });
    const logger = createLogger('AuthApi');
    setupLogInterceptor(this.httpInstance, logger);
    retryRequestInterceptor({
      httpInstance: this.httpInstance,
      logger,
      httpMethodsToRetry: ['GET', 'POST'],
    });
  }

  /** Test environments only: a signed access token for the claims of an example customer. */
  async signToken(payload: object): Promise<string> {
    const token = await this.#post<string>(AuthEndpoint.SIGN_TOKEN, payload);
    return token.replaceAll('"', '');
  }

  fakeLogin(payload: object): Promise<string> {
    return this.signToken(payload);
  }

  token(code: string, codeVerifier: string, redirectUri: string): Promise<TokenReply> {
    return this.#post(AuthEndpoint.TOKEN, {
      client_id: this.clientId,
      client_secret: '',
      code,
      code_verifier: codeVerifier,
      grant_type: 'authorization_code',
      ipidfr: '',
      redirect_uri: redirectUri,
      scope: DEFAULT_TARN_SCOPE,
      ssn: '',
    });
  }

  refreshToken(refreshToken: string, codeVerifier: string): Promise<TokenReply> {
    return this.#post(AuthEndpoint.TOKEN, {
      client_id: this.clientId,
      client_secret: '',
      code: refreshToken,
      grant_type: 'refresh_token',
      code_verifier: codeVerifier,
      ipidfr: '',
      redirect_uri: DEFAULT_LOGIN_REDIRECT_URL,
      scope: DEFAULT_TARN_SCOPE,
      ssn: '',
    });
  }

  getAuthorizationCode(params: object): Promise<AuthorizationCodeReply> {
    return this.#post(AuthEndpoint.GET_AUTHORIZATION_CODE, {
      client_id: this.clientId,
      scope: DEFAULT_TARN_SCOPE,
      ...params,
    });
  }

  async #post<Reply>(endpoint: AuthEndpoint, body: object): Promise<Reply> {
    const { data } = await this.httpInstance.post<Reply>(endpoint, body);
    return data;
  }
}
