export const PushPermission = {
  NOT_DETERMINED: 'notDetermined',
  DENIED: 'denied',
  AUTHORIZED: 'authorized',
  PROVISIONAL: 'provisional',
} as const;
export type PushPermission = (typeof PushPermission)[keyof typeof PushPermission];

export type PushMessages = {
  isSupported: boolean;
  getPermission(): Promise<PushPermission>;
  /** Shows the system's prompt. */
  requestPermission(): Promise<PushPermission>;
  getDeviceToken(): Promise<string>;
  registerDevice(): Promise<void>;
};
