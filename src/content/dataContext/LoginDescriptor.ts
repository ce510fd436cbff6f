export const LoginType = {
  ACCESS_PROVIDER: 'accessProviderLogin',
  SSN_PIN: 'ssnPinLogin',
} as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

export const AccessProviderLaunchTarget = {
  WEBVIEW: 'WebView',
  BROWSER: 'Browser',
} as const;
export type AccessProviderLaunchTarget =
  (typeof AccessProviderLaunchTarget)[keyof typeof AccessProviderLaunchTarget];

type LoginTypeTexts = {
  header: string;
  buttonLabel: string;
};

export type AccessProviderLoginType = LoginTypeTexts & {
  type: typeof LoginType.ACCESS_PROVIDER;
  /** The provider's login page, with placeholders such as "[CLIENT_ID]". */
  accessProviderUrl: string;
  launchTarget?: AccessProviderLaunchTarget;
  accessProviderLogoUrl?: string;
};

export type SsnPinLoginType = LoginTypeTexts & {
  type: typeof LoginType.SSN_PIN;
  serviceBaseUrl: string;
  ssnPinLogoUrl?: string;
};

export type LoginTypeEntry = AccessProviderLoginType | SsnPinLoginType;

export type LoginDescriptor = {
  /** In the order in which the login screen offers them. */
  types: LoginTypeEntry[];
};
