import { Component, type ReactNode } from 'react';

interface BoundaryProps {
  children?: ReactNode;
  /** Draws something in place of the failed children; `reset` draws them again. */
  fallback?: (error: Error, reset: () => void) => ReactNode;
  disableReportingSentry?: boolean;
}

/** Keeps a failure of drawing to the part of the screen that it happened in. */
export abstract class Boundary extends Component<BoundaryProps, { error: Error | null }> {
  static getDerivedStateFromError = (error: Error) => ({ error });

  override state: { error: Error | null } = { error: null };

  protected abstract log(text: string): void;
  protected abstract report(error: Error): void;
  /** What shows where the caller names no fallback. */
  protected abstract renderApology(reset: () => void): ReactNode;

  override componentDidCatch(error: Error) {
    this.log(`Exception: ${error.name}, ${error.message}, ${error.stack}`);
    if (!this.props.disableReportingSentry) this.report(error);
  }

  private readonly reset = () => this.setState({ error: null });

  override render() {
    const { error } = this.state;
    const { children, fallback } = this.props;
    if (!error) return children;
    return fallback ? fallback(error, this.reset) : this.renderApology(this.reset);
  }
}
