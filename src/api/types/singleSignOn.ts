/** Outside services that the customer's login opens. */
export const SsoSystem = {
  EBOKS: 'EBOKS',
  PENSIONSINFO: 'PENSIONSINFO',
  BGCELIN: 'BGCELIN',
  BGCAUTOGIRO: 'BGCAUTOGIRO',
} as const;
export type SsoSystem = (typeof SsoSystem)[keyof typeof SsoSystem];

export type SsoPayload = { readonly system: SsoSystem; readonly isApp: boolean };

/** Where the service opens the customer's session. */
export type SsoResponse = { readonly uri: string };
