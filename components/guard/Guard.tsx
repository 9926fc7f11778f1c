import { Component, type ReactNode } from 'react';
import { reportError } from '../../core/reporting/crash';

type GuardProps = {
  children: ReactNode;
  /** What shows in place of children that failed; nothing when left out. */
  instead?: (tryAgain: () => void) => ReactNode;
  /** What the children show. When it changes, children that failed are tried again. */
  of?: unknown;
};

/** Keeps an error that its children throw while rendering from reaching what is around them. */
export class Guard extends Component<GuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override componentDidUpdate(before: GuardProps) {
    if (this.state.hasFailed && before.of !== this.props.of) this.tryAgain();
  }

  tryAgain = () => this.setState({ hasFailed: false });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.instead?.(this.tryAgain) ?? null;
  }
}
