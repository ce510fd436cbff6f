import { ScrollView } from 'react-native';
import type { LoanProduct } from '~/api/types/mortgageLoans';
import { assertExistsAll } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import {
  INTEREST_ONLY_YEARS,
  loanTypeToPatchedProductLoanId,
  TENOR_YEARS,
} from './recalculationForm';
import { TKSliderField } from './TKSliderField';

const useMandatoryFormFields = () => {
  const { productLineId, tenorPeriod, interestOnlyPeriod } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.TK_LOAN_CALCULATION_UPDATE,
  );
  return assertExistsAll({ productLineId, tenorPeriod, interestOnlyPeriod });
};

/** What can be changed about a proposed loan. */
export const RecalculationFields = ({ products }: { products: readonly LoanProduct[] }) => {
  const fields = useMandatoryFormFields();
  const { getValue, setValue } = useFormValues();
  const tenorYears = Number(getValue('tenorPeriod'));

  const limitInterestOnlyPeriod = (years: number) => {
    if (Number(getValue('interestOnlyPeriod')) > years) {
      setValue('interestOnlyPeriod', years);
    }
  };
  return (
    <ScrollView contentContainerStyle={{ paddingTop: 20 }}>
      <BoxSelectInputField
        id="patchedProductLoanId"
        sceneTitle={fields.productLineId.label}
        mandatoryFieldConfig={fields.productLineId}
        options={products.map((product) => ({
          label: product.displayName,
          value: loanTypeToPatchedProductLoanId(product),
        }))}
      />
      <TKSliderField
        id="tenorPeriod"
        title={fields.tenorPeriod.label}
        mandatoryFieldConfig={fields.tenorPeriod}
        minimumValue={TENOR_YEARS.min}
        maximumValue={TENOR_YEARS.max}
        onChange={limitInterestOnlyPeriod}
      />
      <TKSliderField
        id="interestOnlyPeriod"
        title={fields.interestOnlyPeriod.label}
        mandatoryFieldConfig={fields.interestOnlyPeriod}
        minimumValue={INTEREST_ONLY_YEARS.min}
        maximumValue={INTEREST_ONLY_YEARS.max}
        upperLimit={tenorYears}
      />
    </ScrollView>
  );
};
