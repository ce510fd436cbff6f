import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { BoldSelect } from '~/ui/components/form/bold-inputs/BoldSelect';
import type { OrderVariation } from '../SecurityTradeFormValues';
import type { TradedSecurity } from '../TradedSecurity';
import { getOrderVariationOptions } from '../tradeRules';
import { useSecurityTradeMandatoryFormFields } from '../useSecurityTradeMandatoryFormFields';
import { useTradeForm } from '../useTradeForm';
import { getSectionColors } from './sectionColors';

type Props = TradedSecurity & { onChange: () => void };

export const FormSectionOrderVariation = ({ onChange, ...security }: Props) => {
  const { chooseOrderVariation } = useTradeForm();
  const { getField } = useSecurityTradeMandatoryFormFields();
  const { label, validationRules, options = [] } = getField('orderVariation');
  const { value } = useRuledField<OrderVariation>('orderVariation', validationRules);
  return (
    <BoldSelect
      {...getSectionColors()}
      options={getOrderVariationOptions(options, security.securityDetails)}
      value={value}
      onChange={(orderVariation) => {
        chooseOrderVariation(orderVariation, security);
        onChange();
      }}
      label={label}
    />
  );
};
