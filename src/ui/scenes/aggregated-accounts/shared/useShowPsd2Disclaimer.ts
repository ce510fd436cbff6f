import { useTinkCredentials } from '~/api/queries/aggregatedAccounts/useTinkCredentials';
import { usePSD2Available } from '~/core/featureFlags/usePSD2Available';

/** Whether to invite the customer to connect another bank: only who surely has no connection. */
export const useShowPsd2Disclaimer = () => {
  const isPsd2Available = usePSD2Available();
  const { data } = useTinkCredentials({ enabled: isPsd2Available });
  return isPsd2Available && data?.length === 0;
};
