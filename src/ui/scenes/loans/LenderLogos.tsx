import type { ImageSourcePropType } from 'react-native';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import brfPicture from '../../../../assets/pictures/loans/brf.png';
import dlrKreditPicture from '../../../../assets/pictures/loans/dlr-kredit.png';
import housePicture from '../../../../assets/pictures/loans/house.png';
import zodarivorevPicture from '../../../../assets/pictures/loans/zodarivorev.png';

type PictureProps = { source: ImageSourcePropType; width: number; height: number };

const Picture = ({ source, width, height }: PictureProps) => (
  <ImageInaccessible source={source} resizeMode="contain" style={{ width, height }} />
);

export const ZodarivorevLogo = () => <Picture source={zodarivorevPicture} width={80} height={23} />;

export const DlrKreditLogo = () => <Picture source={dlrKreditPicture} width={80} height={23} />;

export const BrfLogo = () => <Picture source={brfPicture} width={142} height={23} />;

/** Stands for the mortgaged property. */
export const HouseLogo = ({ width = 47, height = 56 }: { width?: number; height?: number }) => (
  <Picture source={housePicture} width={width} height={height} />
);
