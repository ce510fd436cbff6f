import { Image } from 'react-native';
import type { StencilProps } from './types';

/** A picture drawn in one colour. Screen readers skip it. */
export const Stencil = (props: StencilProps) => <Image {...props} accessible={false} aria-hidden />;
