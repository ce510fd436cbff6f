import { useState } from 'react';
import { useApi } from '~/api/provider/useApi';
import {
  type TradeInformation,
  TradeInformationPermission,
  type TradeOrderPayload,
} from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Form } from '~/ui/components/form/adapter/Form';
import { useTradeApproval } from '../panels/useTradeApproval';
import { SecurityTradeMode } from '../shared/SecurityTradeMode';
import type { ExpiryDateTimeConfig } from './expiryDays';
import type { SecurityTradeFormValues } from './SecurityTradeFormValues';
import { SecurityTradeView } from './SecurityTradeView';
import type { TradedSecurity } from './TradedSecurity';
import {
  createSecurityBuyPayload,
  createSecuritySellPayload,
  getInitialSecurityTradeFormValues,
} from './tradeRules';
import { useSecurityTradeMandatoryFormFields } from './useSecurityTradeMandatoryFormFields';

type Props = TradedSecurity & {
  tradeInformation: readonly TradeInformation[];
  securityCombinedKey: string;
  isin?: string;
  expiryDateTimeConfig: ExpiryDateTimeConfig;
  onExitSuccess: () => void;
};

const modes = {
  [SecurityTradeMode.BUY]: {
    permission: TradeInformationPermission.BUY,
    createPayload: createSecurityBuyPayload,
  },
  [SecurityTradeMode.SELL]: {
    permission: TradeInformationPermission.SELL,
    createPayload: createSecuritySellPayload,
  },
} as const;

/** An order to buy or sell one security. */
export const SecurityTradeForm = ({
  tradeInformation,
  securityCombinedKey,
  isin,
  onExitSuccess,
  ...order
}: Props) => {
  const { securityDetails, tradeMode, expiryDateTimeConfig } = order;
  const { permission, createPayload } = modes[tradeMode];
  const { getField } = useSecurityTradeMandatoryFormFields();
  const { labels } = useLabelProvider<'tradeCompleteMessage'>(SceneType.SECURITY_TRADE);
  const api = useApi();
  const { submitOrder, ...approval } = useTradeApproval<TradeOrderPayload>({
    send: (order) => api.createTradeOrder(order),
    receipt: { title: securityDetails.securityName, message: labels.tradeCompleteMessage },
  });
  const [initialValues] = useState(() =>
    getInitialSecurityTradeFormValues(
      getField('orderType').options ?? [],
      securityDetails,
      tradeMode,
    ),
  );

  const submit = (values: SecurityTradeFormValues) =>
    submitOrder(
      assertExists(
        createPayload(values, securityCombinedKey, expiryDateTimeConfig.fallbackExpiryDay),
        'An order needs its type and a custody account',
      ),
    );

  return (
    <Form<SecurityTradeFormValues>
      initialValues={initialValues}
      onSubmit={submit}
      render={({ handleSubmit }) => (
        <SecurityTradeView
          {...order}
          approval={approval}
          isin={isin}
          tradeInformationList={tradeInformation.filter(({ permissions }) =>
            permissions?.includes(permission),
          )}
          onSwipeApprove={handleSubmit}
          onSwipeSuccessButtonPress={onExitSuccess}
        />
      )}
    />
  );
};
