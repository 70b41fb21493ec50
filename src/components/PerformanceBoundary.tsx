import { Component, type ComponentType, type ReactNode } from 'react';
import { BYTES_TO_GB_CONVERSION_FACTOR } from '@/constants/limits';
import { PERF_ATTRIBUTES, PERF_CUSTOM_TRACE_LABEL, PERF_METRICS } from '@/constants/reports';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { DeviceData } from '@/core/identity/DeviceData';
import { firebaseService } from '@/core/services/firebaseService';
import type { Trace } from '@/platform/performance';
import { noop } from '@/utils/callbacks';

interface PerformanceBoundaryProps {
  childComponentName: string;
  children: ReactNode;
}

/** Reports how long a screen took to appear, and how often it was drawn again. */
export class PerformanceBoundary extends Component<PerformanceBoundaryProps> {
  private readonly createdAt = performance.now();
  private isGone = false;
  private trace?: Promise<Trace>;

  override componentDidMount() {
    this.trace = this.begin(Math.round(performance.now() - this.createdAt));
    this.trace.catch(noop);
  }

  override componentDidUpdate() {
    this.trace?.then((trace) => trace.incrementMetric(PERF_METRICS.updatesCount, 1), noop);
  }

  override componentWillUnmount() {
    this.isGone = true;
    this.trace?.then(firebaseService.stopCustomTrace).catch(noop);
  }

  private async begin(renderTime: number): Promise<Trace> {
    const { brand, deviceTotalMemory } = await DeviceData.getInstance().getDeviceInformation();
    const { component } = PERF_CUSTOM_TRACE_LABEL;
    const trace = await firebaseService.startCustomTrace(
      `${component} (${this.props.childComponentName})`,
    );
    if (this.isGone) return trace;
    const memory = Math.round(deviceTotalMemory / BYTES_TO_GB_CONVERSION_FACTOR);
    trace.putAttribute(PERF_ATTRIBUTES.Ram, `${memory}`);
    trace.putAttribute(PERF_ATTRIBUTES.Brand, brand);
    trace.putAttribute(PERF_ATTRIBUTES.bundleVersion, BUNDLE_VERSION);
    trace.putMetric(PERF_METRICS.renderTime, renderTime);
    return trace;
  }

  override render() {
    return this.props.children;
  }
}

/** The screen with its times reported under a name, as a finished app has lost those in the code. */
export const measurePerformance =
  <Props extends object>(name: string, Screen: ComponentType<Props>): ComponentType<Props> =>
  (props) => (
    <PerformanceBoundary childComponentName={name}>
      <Screen {...props} />
    </PerformanceBoundary>
  );
