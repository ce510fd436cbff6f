import type { ReactNode } from 'react';
import { useScreenReaderStatus } from './ScreenReaderProvider';

type Props = { children?: ReactNode };

export const ScreenReaderConditional = {
  On: ({ children }: Props) => (useScreenReaderStatus().isScreenReaderEnabled ? children : null),
  Off: ({ children }: Props) => (useScreenReaderStatus().isScreenReaderEnabled ? null : children),
};
