import type { ReactNode } from 'react';

export type CopyValueHandlerProps = {
  copyValue: string;
  copyDescriptionLabel?: string;
  children: ReactNode;
};

export const CopyValueHandler = ({ children }: CopyValueHandlerProps) => children;
