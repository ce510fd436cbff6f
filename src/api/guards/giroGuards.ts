import { GiroSystemTypeSE, GiroTypeDK } from '~/api/types/enums';
import type {
  GiroData,
  GiroNumberDKInformation,
  GiroNumberSEInformation,
  NOGiroValidationResult,
} from '~/api/types/giro';
import { hasKey } from './plainValueGuards';

const danishTypes: readonly unknown[] = Object.values(GiroTypeDK);
const swedishTypes: readonly unknown[] = Object.values(GiroSystemTypeSE);

export const isGiroTypeDK = (value: unknown): value is GiroTypeDK => danishTypes.includes(value);

export const isGiroSystemTypeSE = (value: unknown): value is GiroSystemTypeSE =>
  swedishTypes.includes(value);

/**
 * The country of a payment slip: ask for Denmark, then Sweden, then Norway. The last answer holds
 * for every slip, because the giro type stands inside `giroData` in all countries.
 */
export const isScanPayGiroPaymentDenmark = (payment: { readonly giroData: GiroData }): boolean =>
  isGiroTypeDK(payment.giroData.giroType);

export const isScanPayGiroPaymentSweden = (payment: { readonly giroData: GiroData }): boolean =>
  isGiroSystemTypeSE(payment.giroData.giroType);

export const isScanPayGiroPaymentNorway = (payment: { readonly giroData: GiroData }): boolean =>
  !hasKey(payment, 'giroType');

export const isGiroNumberDKInformation = (
  information: object,
): information is GiroNumberDKInformation => hasKey(information, 'cardType');

export const isGiroNumberSEInformation = (
  information: object,
): information is GiroNumberSEInformation => hasKey(information, 'giroSystemType');

export const isNOGiroValidationResult = (result: object): result is NOGiroValidationResult =>
  hasKey(result, 'validationAction');
