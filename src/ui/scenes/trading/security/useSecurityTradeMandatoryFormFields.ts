import { useSelector } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { getNumberRules } from '~/ui/components/form/validation/getValidationRuleValue';
import type { MarketField } from './SecurityTradeFormValues';

type FieldName = MarketField | 'orderType' | 'orderVariation' | 'expiryDate';

export const useSecurityTradeMandatoryFormFields = () => {
  const fields = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.SECURITY_TRADE),
  );
  const getField = (name: FieldName) => getMandatoryField(fields, name);
  return {
    getField,
    getNumberRules: (name: FieldName) => getNumberRules(getField(name).validationRules),
  };
};
