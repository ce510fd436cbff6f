import { type ReactNode, Suspense } from 'react';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { ErrorBoundary } from '~/core/errors/TarnErrorBoundary';
import { useDispatchError } from '~/core/errors/useDispatchError';

/** A module that fails leaves its place empty; the others go on. */
export const ModuleBoundary = ({ children }: { children: ReactNode }) => {
  const dispatchError = useDispatchError();
  return (
    <ErrorBoundary onErrorCaught={(error) => dispatchError(error, SUPPRESS_ERROR_CONFIG)}>
      <Suspense>{children}</Suspense>
    </ErrorBoundary>
  );
};
