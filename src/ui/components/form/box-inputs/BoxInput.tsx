import { ListRowTouch, type ListRowTouchProps } from '~/ui/components/list-rows/ListRowTouch';
import { BoxSingle } from './Box';
import type { BoxGroupedProps } from './BoxGroup';
import { getBackgroundColor } from './backgroundVariation';

export type BoxInputProps = ListRowTouchProps & BoxGroupedProps;

/** A row that shows a value, and opens what changes it. */
export const BoxInput = ({
  colorPairBrandVariation,
  backgroundColorVariation,
  boxGrouped = false,
  lastItem = false,
  ...rowProps
}: BoxInputProps) => {
  const { value } = rowProps;
  const foreground = colorPairBrandVariation?.fg;
  const hasSeveralLines = Array.isArray(value) && value.filter(Boolean).length > 1;
  const row = (
    <ListRowTouch
      {...rowProps}
      insideBox
      boxInputStyle
      stretchBorder
      border={boxGrouped && !lastItem}
      titleAlign={hasSeveralLines ? 'top' : 'center'}
      color={foreground?.color}
      requiredAsteriskColor={foreground?.color}
      borderColor={foreground?.shade1}
      showErrorWithWhiteBox={foreground?.theme === 'light'}
    />
  );
  return boxGrouped ? (
    row
  ) : (
    <BoxSingle
      backgroundColor={getBackgroundColor(colorPairBrandVariation, backgroundColorVariation)}
    >
      {row}
    </BoxSingle>
  );
};
