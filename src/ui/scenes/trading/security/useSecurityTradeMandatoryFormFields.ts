import { useSelector } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import type { MarketField } from './SecurityTradeFormValues';

type FieldName = MarketField | 'orderType' | 'orderVariation' | 'expiryDate';

export const useSecurityTradeMandatoryFormFields = () => {
  const fields = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.SECURITY_TRADE),
  );
  const getField = (name: FieldName) => getMandatoryField(fields, name);
  return {
    getField,
    /** A pattern is made for texts, and would refuse every number. */
    getNumberRules: (name: FieldName) =>
      getField(name).validationRules.filter(({ type }) => type !== ValidationRuleType.Regex),
  };
};
