import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Boundary } from '@/foundation/ui/Boundary';
import { FullScreenGradient } from '@/foundation/ui/FullScreenGradient';
import { NAVIGATION_ROUTES } from '../constants/host';
import { SIZES } from '../constants/style';
import { SdkSentryEvents } from '../crashReports';
import { sdkLocale } from '../locale/sdkLocale';
import { Logger } from '../logger';
import { sdkNavigation } from '../navigation';
import { ButtonPrimary } from './Button';
import { getDisplayName } from './displayName';
import { Text } from './Text';

export class ErrorBoundary extends Boundary {
  // Looked up beforehand: whatever failed may be what the texts need.
  private readonly texts = {
    GenericError: sdkLocale.get('Global.Text.GenericError'),
    GoToLobby: sdkLocale.get('Global.Text.GoToLobby'),
  };

  protected override log = (text: string) => Logger.write(text);
  protected override report = (error: Error) => SdkSentryEvents.captureException(error);
  protected override renderApology = () => (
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
