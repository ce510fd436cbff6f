import type { ImageStyle, StyleProp } from 'react-native';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import logo from '../../../../../assets/pictures/investment/cboe-logo.png';

export const CboeLogo = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <ImageInaccessible
    source={logo}
    resizeMode="contain"
    style={[{ width: 90, height: 30 }, style]}
  />
);
