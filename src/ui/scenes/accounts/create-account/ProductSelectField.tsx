import { BankProductCategory } from '~/content/dataContext/BankProduct';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxInputField } from '~/ui/components/form/box-inputs/BoxInputField';
import { useBankProducts } from '~/ui/scenes/cards/shared/useBankProducts';

/** The kind of account. An account without a name is called like its product. */
export const ProductSelectField = ({
  mandatoryFormField,
}: {
  mandatoryFormField: MandatoryFieldConfig;
}) => {
  const products = useBankProducts(BankProductCategory.ACCOUNT);
  const { getValue, setValue } = useFormValues();
  const { navigateRequest } = useAppNavigation();
  const findProduct = (code: unknown) => products.find(({ productCode }) => productCode === code);
  const selectedProduct = findProduct(getValue('productCode'));

  const chooseProduct = (code: string) => {
    setValue('productCode', code);
    if (!getValue('accountName')) {
      setValue('accountName', findProduct(code)?.title);
    }
  };
  return (
    <BoxInputField
      id="productCode"
      mandatoryFieldConfig={mandatoryFormField}
      title={mandatoryFormField.label}
      required
      value={selectedProduct?.title}
      onPress={() =>
        navigateRequest(
          MutedSceneProcedures.createAccountSelectProductScene({
            selectedProductCode: selectedProduct?.productCode,
            onComplete: chooseProduct,
          }),
        )
      }
    />
  );
};
