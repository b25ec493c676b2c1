import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { crashReporter } from './crashReporter';

/** Reports a render error to the crash reporter and shows nothing in place of the broken tree. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    crashReporter.notify(error, componentStack ?? undefined);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
