/** Services of others that may be out of order while the bank's own work. */
export const ExternalService = {
  PSD2: 'Psd2',
  SCAN_PAY: 'ScanPay',
} as const;
export type ExternalService = (typeof ExternalService)[keyof typeof ExternalService];
