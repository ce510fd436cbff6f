import {
  AccessProviderLaunchTarget,
  type LoginDescriptor,
  LoginType,
} from '~/content/dataContext/LoginDescriptor';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import { AUTH_HOST } from './demoHosts';

/** The values stand as they are: the placeholders in brackets get theirs when a button is pressed. */
const createLoginUrl = (parameters: Record<string, string>) =>
  `${AUTH_HOST}/Account/Login?${Object.entries(parameters)
    .map(([name, value]) => `${name}=${value}`)
    .join('&')}`;

const pkce = {
  code_challenge: '[CODE_CHALLENGE]',
  code_challenge_method: '[CODE_CHALLENGE_METHOD]',
  client_id: '[CLIENT_ID]',
};

const WEB_VIEW_STATE = 'tarn_login';

const danishRedirectState = {
  nemId:
    'eyJwcm92aWRlck5hbWUiOiJUYXJuIE5lbUlEIGxvZy1pbiIsImNzcmZWYWxpZGF0aW9uR3VpZCI6IjAwMDAwMDAwLTAwMDAtNDAwMC04MDAwLTAwMDAwMDAwMDAwMiJ9',
  mitId:
    'eyJwcm92aWRlck5hbWUiOiJUYXJuIE1pdElEIGxvZy1pbiIsImNzcmZWYWxpZGF0aW9uR3VpZCI6IjAwMDAwMDAwLTAwMDAtNDAwMC04MDAwLTAwMDAwMDAwMDAwMyJ9',
};

export const loginDescriptorDA: LoginDescriptor = {
  types: [
    {
      type: LoginType.ACCESS_PROVIDER,
      buttonLabel: 'Log ind med NemID',
      header: 'Log ind',
      accessProviderUrl: createLoginUrl({
        code_challenge_method: '[CODE_CHALLENGE_METHOD]',
        code_challenge: '[CODE_CHALLENGE]',
        scope: 'tarn',
        response_type: 'code',
        state: WEB_VIEW_STATE,
        client_id: '[CLIENT_ID]',
        redirect_uri: 'https%3A%2F%2Fpkce%2F',
        login_type: 'NemID+Bank+1+factor',
      }),
    },
    {
      type: LoginType.ACCESS_PROVIDER,
      buttonLabel: 'Log ind med NemID Redirect',
      header: 'Log ind',
      launchTarget: AccessProviderLaunchTarget.BROWSER,
      accessProviderUrl: createLoginUrl({
        scope: 'tarn+ape',
        response_type: 'code',
        state: danishRedirectState.nemId,
        login_type: 'NemID+Bank+1+factor',
        ismobile: 'True',
        redirect_uri: '[REDIRECT_URI]',
        ...pkce,
        url_scheme: '[URL_SCHEME]',
      }),
    },
    {
      type: LoginType.ACCESS_PROVIDER,
      buttonLabel: 'Log ind med MitID',
      header: 'Log ind med MitID',
      launchTarget: AccessProviderLaunchTarget.BROWSER,
      accessProviderLogoUrl: getDemoFileAddress('mitid.png'),
      accessProviderUrl: createLoginUrl({
        scope: 'tarn+ape',
        response_type: 'code',
        state: danishRedirectState.mitId,
        login_type: 'MitID',
        ismobile: 'True',
        ...pkce,
        url_scheme: '[URL_SCHEME]',
        redirect_uri: '[REDIRECT_URI]',
      }),
    },
    {
      type: LoginType.SSN_PIN,
      buttonLabel: 'Log ind pinkode',
      header: 'Log ind',
      serviceBaseUrl: AUTH_HOST,
    },
  ],
};
export const loginDescriptorFO = loginDescriptorDA;

const createNorwegianLoginUrl = (loginType: string) =>
  createLoginUrl({
    scope: 'tarn',
    response_type: 'code',
    state: WEB_VIEW_STATE,
    redirect_uri: 'https%3a%2f%2fpkce%2f',
    login_type: loginType,
    ...pkce,
  });

export const loginDescriptorNO: LoginDescriptor = {
  types: [
    {
      type: LoginType.ACCESS_PROVIDER,
      header: 'BankID med brikke',
      buttonLabel: 'Logg deg på med BankID-brikken.',
      accessProviderUrl: createNorwegianLoginUrl('Norwegian+Bankid+(brikke)'),
    },
    {
      type: LoginType.ACCESS_PROVIDER,
      header: 'BankID på mobil',
      buttonLabel: 'Logg deg på med mobilen.',
      accessProviderUrl: createNorwegianLoginUrl('Norwegian+Bankid+(Mobile)'),
    },
  ],
};

const createSwedishLoginUrl = (loginType: string) =>
  createLoginUrl({
    scope: 'tarn+ape',
    response_type: 'code',
    state: 'eyJyZWRpcmVjdFVyaSI6Imh0dHBzOi8vd3d3LnRhcm4tYmFuay5pbnZhbGlkL2xvZ2luL2FwcHJvdmVkIn0=',
    redirect_uri: 'https%3a%2f%2fpkce%2f',
    login_type: loginType,
    ...pkce,
  });

export const loginDescriptorSE: LoginDescriptor = {
  types: [
    {
      type: LoginType.ACCESS_PROVIDER,
      header: 'BankID (simulator)',
      buttonLabel: 'Logga in med BankID (simulator)',
      accessProviderLogoUrl: getDemoFileAddress('bankid.png'),
      accessProviderUrl: createSwedishLoginUrl('Swedish+Mobile+BankID+(QRCode)'),
    },
    {
      type: LoginType.ACCESS_PROVIDER,
      header: 'BankID (device)',
      buttonLabel: 'Logga in medBankID (device)',
      accessProviderLogoUrl: getDemoFileAddress('bankid.png'),
      accessProviderUrl: createSwedishLoginUrl('Swedish+BankId+(file)'),
    },
  ],
};
