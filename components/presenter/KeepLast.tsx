import { Component, type ReactNode } from 'react';

type KeepLastProps = { isKept: boolean; children?: ReactNode };

/**
 * Goes on rendering the last children while `isKept`: parents empty a dialog's texts in the moment
 * in which they close it.
 */
export class KeepLast extends Component<KeepLastProps> {
  override shouldComponentUpdate(next: KeepLastProps) {
    return !next.isKept;
  }

  override render() {
    return this.props.children;
  }
}
