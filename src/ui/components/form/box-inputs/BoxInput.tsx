import { ListRowTouch, type ListRowTouchProps } from '~/ui/components/list-rows/ListRowTouch';
import { getValueLines } from '~/ui/components/list-rows/listRowTexts';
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
  const foreground = colorPairBrandVariation?.fg;
  // One empty line would hide all the others.
  const lines = getValueLines(rowProps.value);
  const row = (
    <ListRowTouch
      {...rowProps}
      value={lines.length > 0 ? lines : rowProps.value}
      insideBox
      boxInputStyle
      stretchBorder
      border={boxGrouped && !lastItem}
      titleAlign={lines.length > 1 ? 'top' : 'center'}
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
