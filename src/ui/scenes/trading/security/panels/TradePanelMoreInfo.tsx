import { useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { SecurityType } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { PositionState } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { Transition } from '~/ui/components/stack-panels/Transition';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { BoldButton } from '../../panels/BoldButton';
import { HeaderTradePanel } from '../../panels/HeaderTradePanel';
import { SecurityTradeMode } from '../../shared/SecurityTradeMode';
import type { ExpiryDateTimeConfig } from '../expiryDays';
import {
  FormSectionNominal,
  FormSectionQuantity,
  FormSectionValue,
  type UnitsProps,
} from '../sections/amountSections';
import { FormSectionOrderType, ORDER_TYPE_FIELD_HEIGHT } from '../sections/FormSectionOrderType';
import { FormSectionOrderVariation } from '../sections/FormSectionOrderVariation';
import {
  TradeEstimatedQuantity,
  TradeEstimatedValue,
  TradeInfo,
  TradeOrderCosts,
} from '../sections/tradeRows';
import type { TradedSecurity } from '../TradedSecurity';
import { getVisibilities } from '../tradeRules';
import { useTradeForm } from '../useTradeForm';
import type { TradePanelProps } from './TradePanel';

/** Only of shares can it be told what an order will come to. */
const Estimates = (security: TradedSecurity) => {
  const { orderType, orderVariation } = useTradeForm().values;
  const visible = getVisibilities(orderType, orderVariation);
  return security.securityDetails.securityType === SecurityType.SHARE ? (
    <View>
      <BankCountry exclude={Country.SE}>
        {visible.estimatedQuantity && <TradeEstimatedQuantity {...security} />}
        {visible.estimatedValue && <TradeEstimatedValue {...security} />}
      </BankCountry>
      <BankCountry country={Country.SE}>
        <TradeOrderCosts {...security} />
      </BankCountry>
    </View>
  ) : null;
};

type OrderSizeProps = UnitsProps & { onVariationChange: () => void };

const OrderSize = ({ onVariationChange, ...props }: OrderSizeProps) => {
  const { orderType, orderVariation } = useTradeForm().values;
  const visible = getVisibilities(orderType, orderVariation);
  return (
    <>
      <FormSectionOrderVariation {...props} onChange={onVariationChange} />
      {visible.quantity && <FormSectionQuantity {...props} />}
      {visible.value && <FormSectionValue {...props} />}
      {visible.nominal && <FormSectionNominal {...props} />}
    </>
  );
};

const SWIPE_ROOM = 120;

const moveDown = (progress: number) => {
  'worklet';
  return { transform: [{ translateY: progress * ORDER_TYPE_FIELD_HEIGHT }] };
};

type Props = TradePanelProps &
  UnitsProps & {
    expiryDateTimeConfig: ExpiryDateTimeConfig;
    isToBeApproved: boolean;
    onApprovalChange: (isToBeApproved: boolean) => void;
  };

const subscription = { hasValidationErrors: true };

/** The order itself: its kind, its size and its price. */
export const TradePanelMoreInfo = ({
  panel,
  isEnabled,
  expiryDateTimeConfig,
  isToBeApproved,
  onApprovalChange,
  availableQuantity,
  ...security
}: Props) => {
  const { labels } = useLabelProvider<'submitPanel' | 'submitButtonBuy' | 'submitButtonSell'>(
    SceneType.SECURITY_TRADE,
  );
  const { hasValidationErrors } = useFormState({ subscription });
  const { orderType, orderVariation } = useTradeForm().values;
  const isOpen = panel.positionState === PositionState.OPEN;
  const isLimitShown = getVisibilities(orderType, orderVariation).limit;
  // Another kind of order begins with other amounts: they want to be seen before they are approved.
  const hideApproval = () => onApprovalChange(false);
  return (
    <StackPanelStandard color={colorScheme.commonColors.investment.bg.variation2}>
      <HeaderTradePanel enabled={isEnabled} text={labels.submitPanel} isNext={!isOpen} />
      <TransitionFade show={isOpen} style={[styles.body, isLimitShown && styles.bodyWithLimit]}>
        <FormSectionOrderType
          {...security}
          expiryDateTimeConfig={expiryDateTimeConfig}
          onChange={hideApproval}
        />
        <Transition
          active={isLimitShown}
          delayOut={100}
          animatedStyle={moveDown}
          style={styles.order}
        >
          <OrderSize
            {...security}
            availableQuantity={availableQuantity}
            onVariationChange={hideApproval}
          />
          <Estimates {...security} />
          <TradeInfo />
          <TransitionFade show={!isToBeApproved}>
            <BoldButton
              title={
                security.tradeMode === SecurityTradeMode.BUY
                  ? labels.submitButtonBuy
                  : labels.submitButtonSell
              }
              disabled={hasValidationErrors}
              // The form stays where it is: the amount above the button is what the swipe approves.
              onPress={() => onApprovalChange(true)}
            />
          </TransitionFade>
        </Transition>
      </TransitionFade>
    </StackPanelStandard>
  );
};

const styles = StyleSheet.create({
  // The swipe lies over the bottom.
  body: { paddingTop: 40, paddingHorizontal: 20, paddingBottom: SWIPE_ROOM },
  // The limit pushes the order down by its height.
  bodyWithLimit: { paddingBottom: SWIPE_ROOM + ORDER_TYPE_FIELD_HEIGHT },
  order: { paddingTop: 20, gap: 20 },
});
