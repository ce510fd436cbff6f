import { useEffect, useEffectEvent } from 'react';
import type { TradedSecurity } from './TradedSecurity';
import { getMarketValues } from './tradeRules';
import { useTradeForm } from './useTradeForm';

/** Keeps what the customer hasn't entered at the newest price; what was entered stays. */
export const useFollowMarket = (security: TradedSecurity) => {
  const { values, changeValues } = useTradeForm();
  const follow = useEffectEvent(() => {
    const entered: readonly string[] = values.enteredFields;
    const marketValues = getMarketValues(values.orderType, security);
    changeValues(
      Object.fromEntries(
        Object.entries(marketValues).filter(([field]) => !entered.includes(field)),
      ),
    );
  });
  const { securityDetails, custodyCurrency } = security;
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are what it follows.
  useEffect(() => follow(), [securityDetails, custodyCurrency]);
};
