import { Component, type ReactNode } from 'react';
import { useDispatchError } from './useDispatchError';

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

/** Contains a failure and has the customer told of it. */
export const TarnErrorBoundary = ({ children }: { children?: ReactNode }) => (
  <ErrorBoundary onErrorCaught={useDispatchError()}>{children}</ErrorBoundary>
);
