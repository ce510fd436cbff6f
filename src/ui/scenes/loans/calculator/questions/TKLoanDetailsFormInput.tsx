import { StyleSheet, View } from 'react-native';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { AmountWithCurrency } from '~/api/types/money';
import { assertExistsAll } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { FieldAmountInputListRow } from '~/ui/components/form/fields/FieldAmountInputListRow';
import { TextBody } from '~/ui/components/text/TextBody';

const useMandatoryFormFields = () => {
  const { proceeds, propertyValue } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  return assertExistsAll({ proceeds, propertyValue });
};

const amountProps = {
  maximumFractionDigits: 2,
  minValue: 0.001,
  currencyCode: CurrencyCode.DKK,
  placeholder: `0 ${CurrencyCode.DKK}`,
};

/** How much money the customer wants, and what the property is worth. */
export const TKLoanDetailsFormInput = ({
  realPropertyValue,
}: {
  realPropertyValue?: AmountWithCurrency;
}) => {
  const { labels } = useLabelProvider<'hasRealPropertyValueText' | 'noRealPropertyValueText'>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  const fields = useMandatoryFormFields();
  return (
    <>
      <View style={styles.introduction}>
        <TextBody
          text={
            realPropertyValue ? labels.hasRealPropertyValueText : labels.noRealPropertyValueText
          }
          fontSize={13}
        />
      </View>
      <BoxGroup>
        <FieldAmountInputListRow
          id="proceeds"
          mandatoryFieldConfig={fields.proceeds}
          {...amountProps}
        />
        <FieldAmountInputListRow
          id="propertyValue"
          mandatoryFieldConfig={fields.propertyValue}
          {...amountProps}
        />
      </BoxGroup>
    </>
  );
};

const styles = StyleSheet.create({
  introduction: { paddingHorizontal: 26, paddingBottom: 20 },
});
