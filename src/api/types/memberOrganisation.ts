import type { DecimalDescription } from './money';

export interface TovraUnion {
  readonly id: string;
  readonly name: string;
}

export interface BonusSummary {
  readonly creditLimit: number;
  readonly balance: DecimalDescription;
  readonly disposableBalance: DecimalDescription;
  readonly reservedBalance: DecimalDescription;
  readonly bonusSum: DecimalDescription;
}
