import { useForm, useFormState } from 'react-final-form';
import type { SecurityOrderType } from '~/api/types/securities';
import type {
  MarketField,
  OrderVariation,
  SecurityTradeFormValues,
} from './SecurityTradeFormValues';
import type { TradedSecurity } from './TradedSecurity';
import { changeOrderType, changeOrderVariation } from './tradeRules';

const subscription = { values: true };

/** Reads the surrounding order, and changes what belongs together at once. */
export const useTradeForm = () => {
  const form = useForm<SecurityTradeFormValues>('useTradeForm');
  const { values } = useFormState<SecurityTradeFormValues>({ subscription });

  const changeValues = (changes: Partial<SecurityTradeFormValues>) =>
    form.batch(() => {
      for (const [name, value] of Object.entries(changes)) {
        form.change(name as keyof SecurityTradeFormValues, value);
      }
    });

  return {
    values,
    changeValues,
    /** From then on the field no longer follows the market. */
    enterNumber: (field: MarketField, value: number) =>
      changeValues({
        [field]: value,
        enteredFields: [...new Set([...values.enteredFields, field])],
      }),
    chooseOrderType: (orderType: SecurityOrderType, security: TradedSecurity) =>
      changeValues(changeOrderType(values, { ...security, orderType })),
    chooseOrderVariation: (orderVariation: OrderVariation, security: TradedSecurity) =>
      changeValues(
        changeOrderVariation(values, orderVariation, { ...security, orderType: values.orderType }),
      ),
  };
};
