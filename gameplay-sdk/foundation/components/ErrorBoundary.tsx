import { Component, type ComponentType, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NAVIGATION_ROUTES } from '../constants/host';
import { SIZES } from '../constants/style';
import { SdkSentryEvents } from '../crashReports';
import { sdkLocale } from '../locale/sdkLocale';
import { Logger } from '../logger';
import { sdkNavigation } from '../navigation';
import { ButtonPrimary } from './Button';
import { getDisplayName } from './displayName';
import { FullScreenGradient } from './FullScreenGradient';
import { Text } from './Text';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Draws something in place of the failed children; `reset` draws them again. */
  fallback?: (error: Error, reset: () => void) => ReactNode;
  disableReportingSentry?: boolean;
}

interface ErrorBoundaryState {
  error: Error | null;
}

/** Keeps a failure while drawing from taking the rest of the screen along. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { error: null };

  // Looked up beforehand: whatever failed may be what the texts need.
  private readonly texts = {
    GenericError: sdkLocale.get('Global.Text.GenericError'),
    GoToLobby: sdkLocale.get('Global.Text.GoToLobby'),
  };

  static getDerivedStateFromError = (error: Error): ErrorBoundaryState => ({ error });

  override componentDidCatch(error: Error) {
    Logger.write(`Exception: ${error.name}, ${error.message}, ${error.stack}`);
    if (!this.props.disableReportingSentry) SdkSentryEvents.captureException(error);
  }

  private readonly reset = () => this.setState({ error: null });

  override render() {
    const { error } = this.state;
    const { children, fallback } = this.props;
    if (!error) return children;
    if (fallback) return fallback(error, this.reset);
    return (
      <FullScreenGradient containerStyle={errorFallbackStyles.container}>
        <Text style={errorFallbackStyles.heading}>{this.texts.GenericError}</Text>
        <ButtonPrimary
          size="xlg"
          title={this.texts.GoToLobby}
          onPress={() => sdkNavigation.navigate(NAVIGATION_ROUTES.RESTART)}
        />
      </FullScreenGradient>
    );
  }
}

/** The component inside a boundary of its own. */
export function withError<Properties extends object>(Wrapped: ComponentType<Properties>) {
  const WithError = (props: Properties) => (
    <ErrorBoundary>
      <Wrapped {...props} />
    </ErrorBoundary>
  );
  return Object.assign(WithError, Wrapped, { displayName: getDisplayName('withError', Wrapped) });
}

const errorFallbackStyles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  heading: { color: '#fff', fontSize: SIZES.s_12, marginBottom: SIZES.s_12 },
});
