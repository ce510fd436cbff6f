/*
 * Leaves it to React Native to shrink the letters.
 */
import { Text } from 'react-native';
import type { FittingTextProps } from './types';

export const FittingText = (props: FittingTextProps) => <Text {...props} adjustsFontSizeToFit />;
