import type { ReactNode } from 'react';
import { SegmentType } from '~/api/types/SegmentType';
import { useSegment } from './useSegment';

type Props = { children: ReactNode };

export const PrivateOnly = ({ children }: Props) =>
  useSegment() === SegmentType.PRIVATE ? children : null;

export const BuisnessOnly = ({ children }: Props) =>
  useSegment() === SegmentType.BUSINESS ? children : null;
