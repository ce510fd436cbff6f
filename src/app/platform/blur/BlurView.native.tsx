import { BlurView as NativeBlurView } from 'expo-blur';
import type { BlurViewProps } from './types';

export const BlurView = (props: BlurViewProps) => <NativeBlurView {...props} />;
