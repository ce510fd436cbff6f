import { useEffect, useEffectEvent } from 'react';
import type { TradedSecurity } from './TradedSecurity';
import { getMarketValues } from './tradeRules';
import { useTradeForm } from './useTradeForm';

/**
 * Keeps what the customer hasn't entered at the newest price. What was entered stays, and so does all
 * of an order that waits for its approval: the customer has read it.
 */
export const useFollowMarket = (security: TradedSecurity, isToBeApproved: boolean) => {
  const { values, changeValues } = useTradeForm();
  const follow = useEffectEvent(() => {
    if (isToBeApproved) {
      return;
    }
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
  useEffect(() => follow(), [securityDetails, custodyCurrency, isToBeApproved]);
};
