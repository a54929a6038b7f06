import { Component, type ErrorInfo, type ReactNode } from 'react';
import { CodeMissing } from '@/platform/CodeMissing';
import { reportCrash } from '@/services/reportCrash';

interface BoundaryProps {
  children: ReactNode;
  /** Drawn in place of the children once they have failed; `retry` redraws them. */
  renderFailure: (error: unknown, retry: () => void) => ReactNode;
  handleFailure?: () => void;
}

/** Keeps a failure to the part of the app that it stands around, and reports it. */
export class Boundary extends Component<BoundaryProps, { failure?: { error: unknown } }> {
  override state: { failure?: { error: unknown } } = {};

  static getDerivedStateFromError(error: unknown) {
    return { failure: { error } };
  }

  override componentDidCatch(error: Error, errorInfo: ErrorInfo) {
    if (!(error instanceof CodeMissing)) reportCrash(error, errorInfo.componentStack);
    this.props.handleFailure?.();
  }

  override render() {
    const { failure } = this.state;
    return failure ? this.props.renderFailure(failure.error, () => this.setState({ failure: undefined })) : this.props.children;
  }
}
