import type { ReactNode } from 'react';
import { ErrorBoundary } from './TarnErrorBoundary';
import { useDispatchError } from './useDispatchError';

/** Contains the failure of a scene. If another one lies over it, the customer is only told. */
export const SceneErrorBoundary = ({ children }: { children?: ReactNode }) => (
  <ErrorBoundary onErrorCaught={useDispatchError()}>{children}</ErrorBoundary>
);
