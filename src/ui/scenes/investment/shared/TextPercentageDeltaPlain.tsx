import { StyleSheet, View } from 'react-native';
import type { DecimalDescription } from '~/api/types/money';
import { useIntl } from '~/content/formatting/useIntl';
import { Triangle } from '~/ui/components/icons/Triangle';
import { TextPlain, type TextPlainProps } from '~/ui/components/text/TextPlain';
import { getMarketColor, getMarketTriangleDirection } from './marketSign';

type Props = Omit<TextPlainProps, 'text' | 'color'> & {
  /** Nothing is drawn of a change that the bank doesn't know. */
  decimalDescription?: DecimalDescription;
  showArrow?: boolean;
  /** Of the text alone, in place of green or red. */
  color?: string;
  showUnit?: boolean;
};

/** A change of a price in per cent. */
export const TextPercentageDeltaPlain = ({
  decimalDescription,
  showArrow = true,
  color,
  showUnit = true,
  ...textProps
}: Props) => {
  const intl = useIntl();
  if (!decimalDescription) {
    return null;
  }
  const { integerValue } = decimalDescription;
  const signColor = getMarketColor(integerValue);
  const direction = getMarketTriangleDirection(integerValue);
  return (
    <View style={styles.row}>
      {showArrow && direction && (
        <View style={styles.arrow}>
          <Triangle width={8} length={7} color={signColor} direction={direction} />
        </View>
      )}
      <TextPlain
        numberOfLines={1}
        fontSize={13}
        {...textProps}
        text={intl.formatPercentage(decimalDescription, showUnit)}
        color={color ?? signColor}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginRight: 4 },
});
