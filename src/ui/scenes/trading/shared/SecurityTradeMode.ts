export const SecurityTradeMode = { BUY: 0, SELL: 1 } as const;
export type SecurityTradeMode = (typeof SecurityTradeMode)[keyof typeof SecurityTradeMode];

/** What the screen to trade one security is opened with. */
export type SecurityTradePayload = {
  readonly securityCombinedKey: string;
  readonly isin?: string;
  readonly securityTradeMode: SecurityTradeMode;
};
