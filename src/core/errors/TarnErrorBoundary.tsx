import { Component, type ReactNode } from 'react';
import { useDispatch } from '~/base/appStoreHooks';
import { ErrorHandlerActions } from './ErrorHandlerActions';

type ErrorBoundaryProps = { onErrorCaught: (error: unknown) => void; children?: ReactNode };

/** Draws nothing once something below it has failed, until it is created anew. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.onErrorCaught(error);
  }

  override render() {
    return this.state.hasError ? null : this.props.children;
  }
}

/**
 * Contains a failure and has the customer told of it. Lies around whole areas, and so comes before the
 * navigation library is loaded: scenes have a boundary of their own.
 */
export const TarnErrorBoundary = ({ children }: { children?: ReactNode }) => {
  const dispatch = useDispatch();
  return (
    <ErrorBoundary onErrorCaught={(error) => dispatch(ErrorHandlerActions.throwError(error))}>
      {children}
    </ErrorBoundary>
  );
};
