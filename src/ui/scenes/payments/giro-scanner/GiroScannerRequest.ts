/** The kind of text to look for. */
export const ScannerType = {
  GIRO_DK: 'GiroDK',
  /** Whatever matches the pattern of the request. */
  REG_EX: 'RegEx',
  BANKGIRO_SE: 'BankgiroSE',
  PLUSGIRO_SE: 'PlusgiroSE',
} as const;
export type ScannerType = (typeof ScannerType)[keyof typeof ScannerType];

export type GiroScanResult = {
  /** All that was read; in Sweden the number or the reference itself. */
  readonly fullResult: string;
  /** The parts of a Danish code line. */
  readonly giroType?: string;
  readonly payeeId?: string;
  readonly creditorNumber?: string;
};

export type GiroScannerRequest = {
  readonly scannerType: ScannerType;
  readonly regExPattern?: string;
  readonly isGiroScannerSupported: boolean;
  readonly onResult: (result: GiroScanResult) => void;
};
