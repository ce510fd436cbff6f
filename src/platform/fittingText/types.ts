import type { ComponentRef, Ref } from 'react';
import type { Text, TextProps } from 'react-native';

/** A text whose letters get smaller until it fits its line. */
export type FittingTextProps = TextProps & { ref?: Ref<ComponentRef<typeof Text>> };
