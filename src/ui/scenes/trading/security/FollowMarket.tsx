import { useEffect, useEffectEvent } from 'react';
import type { TradedSecurity } from './TradedSecurity';
import { getMarketValues } from './tradeRules';
import { useTradeForm } from './useTradeForm';

/** Keeps what the customer hasn't entered at the newest price; what was entered stays. */
export const FollowMarket = ({ securityDetails, tradeMode }: TradedSecurity) => {
  const { values, changeValues } = useTradeForm();
  const follow = useEffectEvent((details: typeof securityDetails) => {
    const entered: readonly string[] = values.enteredFields;
    const marketValues = getMarketValues(values.orderType, details, tradeMode);
    changeValues(
      Object.fromEntries(
        Object.entries(marketValues).filter(([field]) => !entered.includes(field)),
      ),
    );
  });
  useEffect(() => follow(securityDetails), [securityDetails]);
  return null;
};
