import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { crashReporter } from './crashReporter';

interface ErrorBoundaryProps {
  /** Shown in place of the broken tree. `retry` mounts the tree again. */
  fallback: (retry: () => void) => ReactNode;
}

/** Reports a render error of its children to the crash reporter. The rest of the app goes on working. */
export class ErrorBoundary extends Component<PropsWithChildren<ErrorBoundaryProps>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    // The end-to-end tests fail when this line is logged, whatever other errors they expect.
    console.error('Caught a render error:', error, componentStack);
    crashReporter.notify(error, componentStack ?? undefined);
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
