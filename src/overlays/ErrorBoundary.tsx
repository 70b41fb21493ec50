import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logger } from '@/core/logger';
import { crashReporter } from '@/core/services/crashReporter';
import { Boundary } from '@/foundation/ui/Boundary';
import { useIsShown } from '@/foundation/ui/Shown';
import ResourceController from '@/locale';
import { hideSplash, restartScript } from '@/platform/app';
import { ButtonPrimary } from '@/ui/Button';
import { Picture } from '@/ui/images/Picture';
import { shellImages } from '@/ui/images/shellImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/** A screen, a tab or the whole app that fails says so, and offers to start again at the lobby. */
export class ErrorBoundary extends Boundary {
  protected override log = (text: string) => Logger.write(text);
  protected override report = (error: Error) => crashReporter.captureException(error);
  protected override renderApology = (drawAgain: () => void) => <StartAgain onReturn={drawAgain} />;
}

function StartAgain({ onReturn }: { onReturn: () => void }) {
  const isShown = useIsShown();
  const [wasLeft, setWasLeft] = useState(false);
  if (!isShown && !wasLeft) setWasLeft(true);
  useEffect(() => {
    if (isShown && wasLeft) onReturn();
  }, [isShown, wasLeft, onReturn]);
  // An app that fails before its first screen still has the splash screen over it.
  useEffect(hideSplash, []);
  return (
    <View style={styles.screen}>
      <Picture source={shellImages.errorJoker} width="80%" height={SIZES.s_160} />
      <Text style={styles.message}>{ResourceController.get('Global.Text.GenericError')}</Text>
      <ButtonPrimary
        title={ResourceController.get('Global.Text.GoToLobby')}
        size="xlg"
        onPress={restartScript}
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
