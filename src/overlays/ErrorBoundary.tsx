import { Component, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logger } from '@/core/logger';
import { crashReporter } from '@/core/services/crashReporter';
import ResourceController from '@/locale';
import { restartScript, showSplash } from '@/platform/app';
import { ButtonPrimary } from '@/ui/Button';
import { Picture } from '@/ui/images/Picture';
import { shellImages } from '@/ui/images/shellImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface ErrorBoundaryProps {
  children?: ReactNode;
  /** Drawn in place of children that failed; the second argument draws the children again. */
  fallback?: (error: Error, resetError: () => void) => ReactNode;
  disableReportingSentry?: boolean;
}

/** Keeps a failure of drawing to the part of the screen that it happened in. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { error: Error | null }> {
  static getDerivedStateFromError = (error: Error) => ({ error });

  override state: { error: Error | null } = { error: null };

  override componentDidCatch(error: Error) {
    Logger.write(`Exception: ${error.name}, ${error.message}, ${error.stack}`);
    if (!this.props.disableReportingSentry) crashReporter.captureException(error);
  }

  resetError = () => this.setState({ error: null });

  override render() {
    const { error } = this.state;
    const { children, fallback = () => <StartAgain /> } = this.props;
    return error ? fallback(error, this.resetError) : children;
  }
}

function StartAgain() {
  const startAgain = () => {
    showSplash();
    restartScript();
  };
  return (
    <View style={styles.screen}>
      <Picture source={shellImages.errorJoker} width="80%" height={SIZES.s_160} />
      <Text style={styles.message}>{ResourceController.get('Global.Text.GenericError')}</Text>
      <ButtonPrimary
        title={ResourceController.get('Global.Text.GoToLobby')}
        size="xlg"
        onPress={startAgain}
      />
    </View>
  );
}

/** The component in a boundary of its own, which offers to start the app again. */
export function withError<Props extends object>(Wrapped: ComponentType<Props>) {
  const WithError = (props: Props) => (
    <ErrorBoundary>
      <Wrapped {...props} />
    </ErrorBoundary>
  );
  WithError.displayName = `withError(${Wrapped.displayName || Wrapped.name || 'Unknown'})`;
  return WithError;
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_24,
    padding: SIZES.s_24,
    backgroundColor: COLORS.primary3,
  },
  message: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
});
