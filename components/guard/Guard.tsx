import { Component, type ReactNode } from 'react';
import { reportError } from '../../core/reporting/crash';
import { beforeRetry } from '../../platform/web/missingCode';

/** Thrown while rendering by what can't show as its code didn't come. */
export class MissingCode extends Error {
  constructor(cause: unknown) {
    super('The code has not come', { cause });
  }
}

type GuardProps = {
  children: ReactNode;
  /** What shows in place of children that failed; nothing when left out. */
  instead?: (tryAgain: () => void, failure: unknown) => ReactNode;
  /** What the children show. When it changes, children that failed are tried again. */
  of?: unknown;
};

/** Keeps an error that its children throw while rendering from reaching what is around them. */
export class Guard extends Component<GuardProps, { failure?: unknown }> {
  override state: { failure?: unknown } = {};

  static getDerivedStateFromError(failure: unknown) {
    return { failure };
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override componentDidUpdate(before: GuardProps) {
    if (this.state.failure && before.of !== this.props.of) this.showChildren();
  }

  showChildren = () => this.setState({ failure: undefined });

  tryAgain = async () => {
    if (this.state.failure instanceof MissingCode) await beforeRetry();
    this.showChildren();
  };

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return this.props.instead?.(() => void this.tryAgain(), failure) ?? null;
  }
}
