import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pulse } from '@/foundation/ui/Pulse';
import { TextInput } from '@/foundation/ui/TextInput';
import { Text } from '../Text';
import { COLORS, SIZES } from '../theme';
import { readCode } from './readCode';
import { useClipboardCode } from './useClipboardCode';

export const READ_FROM_CLIPBOARD = 'READ_FROM_CLIPBOARD';

interface CodeInputProps {
  code: string;
  onCodeChanged: (code: string) => void;
  /** Called when the last cell is filled. */
  onCodeFilled?: (code: string) => void;
  /** Called by the keyboard's own key, once the code is whole. */
  onSubmit?: () => void;
  /** Told where the code came from when the input has filled itself. */
  handleOtpEvent?: (source: string) => void;
  codeLength?: number;
  autoFocusOnLoad?: boolean;
  disabled?: boolean;
  isInvalid?: boolean;
  testID?: string;
  /** The field that takes the keys. */
  ref?: Ref<TextInput>;
}

/** A one-time code, one digit to a cell. */
export function CodeInput({
  code,
  onCodeChanged,
  onCodeFilled,
  onSubmit,
  handleOtpEvent,
  codeLength = 4,
  autoFocusOnLoad = true,
  disabled = false,
  isInvalid = false,
  testID,
  ref,
}: CodeInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const change = (next: string) => {
    if (next === code) return;
    onCodeChanged(next);
    if (next.length === codeLength) onCodeFilled?.(next);
  };
  useClipboardCode(codeLength, (found) => {
    if (code || disabled) return;
    change(found);
    handleOtpEvent?.(READ_FROM_CLIPBOARD);
  });

  const activeCell = Math.min(code.length, codeLength - 1);
  return (
    <View style={[styles.row, disabled && styles.disabled]}>
      {Array.from({ length: codeLength }, (_, cell) => {
        const isActive = isFocused && cell === activeCell;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            key={cell}
            style={[styles.cell, isActive && styles.activeCell, isInvalid && styles.invalidCell]}
          >
            <Text weight="bold" style={styles.digit}>
              {code[cell]}
            </Text>
            {isActive && !code[cell] ? <Pulse low={0} fadeMs={500} style={styles.caret} /> : null}
          </View>
        );
      })}
      {/* One field over all cells, so that pasting and the keyboard's own suggestion just work. */}
      <TextInput
        ref={ref}
        accessibilityLabel={`${codeLength}-digit code`}
        autoComplete="one-time-code"
        autoFocus={autoFocusOnLoad}
        blurOnSubmit={false}
        caretHidden
        editable={!disabled}
        inputMode="numeric"
        onBlur={() => setIsFocused(false)}
        onChangeText={(text) => change(readCode(text, code, codeLength))}
        onFocus={() => setIsFocused(true)}
        onSubmitEditing={() => {
          if (code.length === codeLength) onSubmit?.();
        }}
        style={styles.field}
        testID={testID}
        value={code}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: SIZES.s_12 },
  disabled: { opacity: 0.5 },
  cell: {
    width: SIZES.s_48,
    height: SIZES.s_56,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.whiteAccentWithOpacity08,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_8,
    borderWidth: SIZES.s_1,
  },
  activeCell: { borderColor: COLORS.secondary2, backgroundColor: COLORS.whiteAccentWithOpacity15 },
  invalidCell: { borderColor: COLORS.danger1 },
  digit: { color: COLORS.white, fontSize: SIZES.s_24 },
  caret: {
    position: 'absolute',
    width: SIZES.s_2,
    height: SIZES.s_24,
    borderRadius: SIZES.s_1,
    backgroundColor: COLORS.secondary2,
  },
  // Letters this small keep the cursor at the end wherever a finger lands.
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    fontSize: 1,
  },
});
