import { Dimensions } from 'react-native';

/** The window in points, read once: the layout does not follow a rotation. */
export const { width: displayWidth, height: displayHeight } = Dimensions.get('window');
