import type { ImageSourcePropType } from 'react-native';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import { ListRowTouchIcon, type ListRowTouchIconProps } from './ListRowTouchIcon';

export type ListRowImageConfig = {
  readonly source: ImageSourcePropType;
  /** With `height`, the proportions of the picture. */
  readonly width: number;
  readonly height: number;
  /** Makes up for a picture that looks smaller or larger than others of its height. */
  readonly opticalScaleAdjustment?: number;
};

const imageHeight = 18;

/** A row with a picture, such as a logo, in place of its texts. */
export const ListRowImage = ({
  imageConfig: { source, width, height, opticalScaleAdjustment = 1 },
  ...rowProps
}: Omit<ListRowTouchIconProps, 'renderContentComponent'> & { imageConfig: ListRowImageConfig }) => {
  const drawnHeight = imageHeight * opticalScaleAdjustment;
  return (
    <ListRowTouchIcon
      {...rowProps}
      renderContentComponent={() => (
        <ImageInaccessible
          source={source}
          resizeMode="contain"
          style={{ height: drawnHeight, width: (width / height) * drawnHeight }}
        />
      )}
    />
  );
};
