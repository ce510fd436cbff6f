import type { ComponentRef } from 'react';
import type { View } from 'react-native';

type Props = { blurredView: ComponentRef<typeof View> | null };

export const NotificationCenter = (_: Props) => null;
