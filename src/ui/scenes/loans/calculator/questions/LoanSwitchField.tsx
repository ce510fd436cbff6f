import { StyleSheet, View } from 'react-native';
import type { MortgageLoan } from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Switch } from '~/ui/components/buttons/Switch';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  /** Of the form's field. */
  name: string;
  mortgageLoan: MortgageLoan;
  onValueChange?: (isChosen: boolean) => void;
  lastItem?: boolean;
};

/** Takes one loan into the calculation, or leaves it out. */
export const LoanSwitchField = ({ name, mortgageLoan, onValueChange, lastItem = false }: Props) => {
  const { labels } = useLabelProvider<'outstandingAmount'>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  const intl = useIntl();
  const { value, change } = useFormField<boolean>(name);
  const { productName, outstandingAmount } = mortgageLoan;
  return (
    <View
      style={[
        styles.row,
        !lastItem && [styles.border, { borderColor: colorScheme.foregroundColors.dark.shade1 }],
      ]}
    >
      <View style={styles.loan}>
        <TextPlain text={productName} fontSize={13} />
        <View style={styles.debt}>
          <TextPlain text={`${labels.outstandingAmount} `} fontSize={13} />
          <TextPlain text={formatMoney(intl, outstandingAmount)} fontSize={13} fontWeight="black" />
        </View>
      </View>
      <Switch
        value={Boolean(value)}
        accessibilityLabel={productName}
        onPress={(isChosen) => {
          change(isChosen);
          onValueChange?.(isChosen);
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 20, paddingVertical: 18 },
  border: { borderBottomWidth: 1 },
  loan: { flex: 1, gap: 4 },
  debt: { flexDirection: 'row' },
});
