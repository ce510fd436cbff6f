import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { BOX_INPUT_DEFAULT_MARGIN_BOTTOM, BOX_INPUT_DEFAULT_MARGIN_HORIZONTAL, Box } from './Box';
import { type BackgroundVariation, getBackgroundColor } from './backgroundVariation';

/** What a row of a form takes from the group around it. */
export type BoxGroupedProps = {
  boxGrouped?: boolean;
  colorPairBrandVariation?: ColorPair;
  backgroundColorVariation?: BackgroundVariation;
  lastItem?: boolean;
};

type Props = {
  children?: ReactNode;
  colorPairBrandVariation?: ColorPair;
  backgroundColorVariation?: BackgroundVariation;
  withBottomMargin?: boolean;
};

/** One box around several rows. */
export const BoxGroup = ({
  children,
  colorPairBrandVariation,
  backgroundColorVariation = 'color',
  withBottomMargin = true,
}: Props) => {
  const rows = Children.toArray(children);
  return (
    <Box
      backgroundColor={getBackgroundColor(colorPairBrandVariation, backgroundColorVariation)}
      style={{
        marginBottom: withBottomMargin ? BOX_INPUT_DEFAULT_MARGIN_BOTTOM : 0,
        marginHorizontal: BOX_INPUT_DEFAULT_MARGIN_HORIZONTAL,
      }}
    >
      {rows.map((row, index) =>
        isValidElement<BoxGroupedProps>(row)
          ? cloneElement(row, {
              boxGrouped: true,
              colorPairBrandVariation,
              backgroundColorVariation,
              lastItem: index === rows.length - 1,
            })
          : row,
      )}
    </Box>
  );
};
