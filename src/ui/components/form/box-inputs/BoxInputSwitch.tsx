import { ListRowSwitch, type ListRowSwitchProps } from '~/ui/components/list-rows/ListRowSwitch';
import { BoxSingle } from './Box';
import type { BoxGroupedProps } from './BoxGroup';
import { getBackgroundColor } from './backgroundVariation';

export type BoxInputSwitchProps = Omit<ListRowSwitchProps, 'colorPairBrandVariation'> &
  BoxGroupedProps & {
    /** Without a box. */
    clearBackground?: boolean;
  };

/** A row with a switch. The colour pair sets the box and the border, not the row's own colours. */
export const BoxInputSwitch = ({
  colorPairBrandVariation,
  backgroundColorVariation,
  boxGrouped = false,
  lastItem = false,
  clearBackground = false,
  insideBox = true,
  ...rowProps
}: BoxInputSwitchProps) => {
  const row = (
    <ListRowSwitch
      {...rowProps}
      insideBox={insideBox && !clearBackground}
      boxInputStyle
      stretchBorder
      border={boxGrouped && !lastItem && !clearBackground}
      borderColor={colorPairBrandVariation?.fg.shade2}
    />
  );
  return boxGrouped || clearBackground ? (
    row
  ) : (
    <BoxSingle
      backgroundColor={getBackgroundColor(colorPairBrandVariation, backgroundColorVariation)}
    >
      {row}
    </BoxSingle>
  );
};
