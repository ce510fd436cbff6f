import type { DateTimeString } from './dates';
import type { AmountWithCurrency } from './money';

/** What the customer has elsewhere, as outside providers tell it: not all of them know every amount. */
interface DataLoaderRecord {
  /** The provider's name. */
  readonly dataProvider: string;
}

export interface DataLoaderCard extends DataLoaderRecord {
  readonly productName: string;
  readonly cardNumber: string;
  readonly validTo: DateTimeString;
  readonly cardLimit?: AmountWithCurrency;
}

export interface DataLoaderLoan extends DataLoaderRecord {
  readonly loanId: string;
  readonly balance?: AmountWithCurrency;
  readonly dueDate: DateTimeString;
  readonly dueAmount?: AmountWithCurrency;
  readonly settlementsRemaining?: number;
}

export interface DataLoaderLifeInsurance extends DataLoaderRecord {
  readonly productName: string;
  readonly insuranceNumber: string;
  readonly deathBenefit?: AmountWithCurrency;
  readonly validFrom: DateTimeString;
  readonly annualPremium?: AmountWithCurrency;
}

export interface DataLoaderOtherInsurancePolicy extends DataLoaderRecord {
  readonly productName: string;
  readonly insuranceNumber: string;
  readonly validFrom: DateTimeString;
  readonly validTo: DateTimeString;
  readonly annualPremium?: AmountWithCurrency;
}

export interface DataLoaderMortgageLoan extends DataLoaderRecord {
  readonly accountNumber: string;
  /** Its amount is the rate in percent. */
  readonly interest?: AmountWithCurrency;
  readonly balance?: AmountWithCurrency;
  readonly nextDueDate: DateTimeString;
  readonly paymentAmount?: AmountWithCurrency;
  readonly loanType: string;
  readonly interestType: string;
}

export interface DataLoaderSecurity extends DataLoaderRecord {
  readonly engagementType: string;
  readonly balanceDate: DateTimeString;
  readonly balance?: AmountWithCurrency;
}
