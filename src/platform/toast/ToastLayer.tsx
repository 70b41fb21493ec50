import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createNotifier } from '../createNotifier';
import { useClearArea } from '../safeArea/clearArea';
import { useFootHeight, useWindowSize } from '../screen';
import { currentToast, onToast } from './current';

const { subscribe, tell } = createNotifier();
const layers = new Set<number>();
let opened = 0;

/** Whether no layer that was opened later stays above this one. */
function useIsUppermost(isLeaving: boolean): boolean {
  const [layer] = useState(() => ++opened);
  useEffect(() => {
    if (isLeaving) return;
    layers.add(layer);
    tell();
    return () => {
      layers.delete(layer);
      tell();
    };
  }, [isLeaving, layer]);
  return useSyncExternalStore(subscribe, () => Math.max(...layers) === layer);
}

interface ToastLayerProps {
  children: ReactNode;
  /** A window covers all that was opened before it, toasts too. */
  isWindow?: boolean;
  isLeaving?: boolean;
}

/** Shows toasts over its content, where no other layer covers it. */
export function ToastLayer({ children, isWindow = false, isLeaving = false }: ToastLayerProps) {
  const toast = useSyncExternalStore(onToast, currentToast);
  const isUppermost = useIsUppermost(isLeaving);
  return (
    <View style={styles.layer}>
      {children}
      {toast && isUppermost ? <Toast text={toast.text} isInWindow={isWindow} /> : null}
    </View>
  );
}

/**
 * At the table the lower half is the player's hand; over a sheet it is what the toast speaks about. On other
 * screens it keeps clear of the buttons at the foot.
 */
function Toast({ text, isInWindow }: { text: string; isInWindow: boolean }) {
  const { width, height } = useWindowSize();
  const { y } = useClearArea();
  const foot = useFootHeight();
  let place: object = { bottom: Math.max(48, 0.08 * height, foot) };
  if (width > height) place = { top: 8 };
  else if (isInWindow) place = { top: y + 16 };
  return (
    <View pointerEvents="none" style={[styles.row, place]}>
      <View style={styles.toast}>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  row: { position: 'absolute', left: 24, right: 24, alignItems: 'center' },
  toast: {
    maxWidth: 420,
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderRadius: 22,
    backgroundColor: '#F3E9FF',
    elevation: 6,
  },
  text: {
    color: '#220027',
    fontFamily: 'Barlow-SemiBold',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
});
