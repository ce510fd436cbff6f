import { useState } from 'react';
import { sleep } from '~/base/helpers/sleep';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { tradeInformationStub } from '~/mocks/stubs/investment/securityStubs';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { Form } from '~/ui/components/form/adapter/Form';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import type { SecurityTradeFormValues } from '~/ui/scenes/trading/security/SecurityTradeFormValues';
import { SecurityTradeView } from '~/ui/scenes/trading/security/SecurityTradeView';
import type { TradedSecurity } from '~/ui/scenes/trading/security/TradedSecurity';
import { getInitialSecurityTradeFormValues } from '~/ui/scenes/trading/security/tradeRules';
import { useSecurityTradeMandatoryFormFields } from '~/ui/scenes/trading/security/useSecurityTradeMandatoryFormFields';
import { getSampleExpiry } from './getSampleExpiry';

const TIME_OF_TRADE = 3000;

const fake = createFakerInstance();
const tradeInformation = Array.from({ length: 10 }, () => tradeInformationStub({}, fake));

/** An order that is never sent, and always succeeds. */
export const SecurityTradeSample = ({ securityDetails, tradeMode }: TradedSecurity) => {
  const { getField } = useSecurityTradeMandatoryFormFields();
  const { labels } = useLabelProvider<'tradeCompleteMessage'>(SceneType.SECURITY_TRADE);
  const [state, setState] = useState<SwipeApproveState>(SwipeApproveState.UNDETERMINED);
  const [isSwipeShown, setIsSwipeShown] = useState(false);
  const [expiryDateTimeConfig] = useState(getSampleExpiry);
  const [initialValues] = useState(() =>
    getInitialSecurityTradeFormValues(
      getField('orderType').options ?? [],
      securityDetails,
      tradeMode,
    ),
  );
  const showSwipe = (isShown: boolean) => {
    setIsSwipeShown(isShown);
    setState(isShown ? SwipeApproveState.SWIPE_IDLE : SwipeApproveState.UNDETERMINED);
  };
  const trade = async () => {
    setState(SwipeApproveState.PENDING);
    await sleep(TIME_OF_TRADE);
    setState(SwipeApproveState.SUCCESS);
  };
  return (
    <Form<SecurityTradeFormValues>
      initialValues={initialValues}
      onSubmit={trade}
      render={({ handleSubmit }) => (
        <SecurityTradeView
          securityDetails={securityDetails}
          tradeMode={tradeMode}
          isin="231123"
          tradeInformationList={tradeInformation}
          expiryDateTimeConfig={expiryDateTimeConfig}
          approval={{
            swipeApproveState: state,
            receiptDescription: {
              title: securityDetails.securityName,
              message: labels.tradeCompleteMessage,
            },
            displaySwipeApprove: isSwipeShown,
            onChangeSwipeApproveDisplay: showSwipe,
          }}
          onSwipeApprove={handleSubmit}
          onSwipeSuccessButtonPress={() => showSwipe(false)}
        />
      )}
    />
  );
};
