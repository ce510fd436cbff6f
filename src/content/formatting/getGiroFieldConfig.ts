import { GiroTypeDK } from '~/api/types/enums';

export interface GiroFieldConfig {
  readonly creditorId: {
    readonly minLength: number;
    readonly maxLength: number;
    /** Takes the whole number. */
    readonly validFirstLetter: (creditorNumber: string) => boolean;
  };
  /** Absent for slips without a payment identification. */
  readonly debitorId?: { readonly maxLength: number };
  readonly transactionNoteSender: boolean;
  readonly nameAndAddress: boolean;
  readonly paymentDate: boolean;
  readonly advisText: boolean;
}

const hasFirstDigitOf = (firstDigits: string, creditorNumber: string): boolean =>
  creditorNumber.length !== 8 || firstDigits.includes(creditorNumber.charAt(0));

export const validateDynamicGiroNumber = (creditorNumber: string): boolean =>
  hasFirstDigitOf('013456', creditorNumber);

export const validateStaticGiroNumber = (creditorNumber: string): boolean =>
  hasFirstDigitOf('789', creditorNumber);

const dynamicCreditor = {
  minLength: 7,
  maxLength: 8,
  validFirstLetter: validateDynamicGiroNumber,
};

const staticCreditor = {
  minLength: 8,
  maxLength: 8,
  validFirstLetter: validateStaticGiroNumber,
};

const withAddress = {
  transactionNoteSender: true,
  nameAndAddress: true,
  paymentDate: true,
  advisText: true,
};

const withIdentification = {
  transactionNoteSender: true,
  nameAndAddress: false,
  paymentDate: true,
  advisText: false,
};

const giroFieldConfigs: Readonly<Record<GiroTypeDK, GiroFieldConfig>> = {
  [GiroTypeDK.type01]: { creditorId: dynamicCreditor, ...withAddress },
  [GiroTypeDK.type04]: {
    creditorId: dynamicCreditor,
    debitorId: { maxLength: 16 },
    ...withIdentification,
  },
  [GiroTypeDK.type15]: {
    creditorId: dynamicCreditor,
    debitorId: { maxLength: 16 },
    ...withIdentification,
  },
  [GiroTypeDK.type71]: {
    creditorId: staticCreditor,
    debitorId: { maxLength: 15 },
    ...withIdentification,
  },
  [GiroTypeDK.type73]: { creditorId: staticCreditor, ...withAddress },
  [GiroTypeDK.type75]: {
    creditorId: staticCreditor,
    debitorId: { maxLength: 16 },
    ...withIdentification,
    advisText: true,
  },
};

/** What the payment form of a Danish slip asks for, and the shape of its numbers. */
const getGiroFieldConfig = (giroType: GiroTypeDK): GiroFieldConfig => {
  const config: GiroFieldConfig | undefined = giroFieldConfigs[giroType];
  if (!config) {
    throw new Error(`Unknown giro type: ${giroType}`);
  }
  return config;
};

export default getGiroFieldConfig;
