import type { ImageSourcePropType } from 'react-native';

export type IconMap<Name extends string> = Readonly<Record<Name, ImageSourcePropType>>;

/** Types the pictures of an icon set by its names. */
export const createIconMap = <Name extends string>(pictures: IconMap<Name>) => pictures;
