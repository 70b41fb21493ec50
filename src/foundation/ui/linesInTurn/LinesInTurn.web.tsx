import { useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { LinesInTurnProps } from './linesInTurnProps';

/** Browsers move the lines by style alone: an endless animation would keep the page's script busy. */
export function LinesInTurn({ lines, height, restMs, slideMs }: LinesInTurnProps) {
  const count = lines.length;
  const { column } = useMemo(() => {
    const turnMs = restMs + slideMs;
    const keyframes: Record<string, { transform: string }> = {};
    for (let turn = 0; turn <= count; turn++) {
      const transform = `translateY(${-turn * height}px)`;
      keyframes[`${(100 * turn) / count}%`] = { transform };
      if (turn < count) keyframes[`${(100 * (turn + restMs / turnMs)) / count}%`] = { transform };
    }
    const animation = {
      animationDuration: `${count * turnMs}ms`,
      animationIterationCount: 'infinite',
      animationKeyframes: keyframes,
    };
    return StyleSheet.create({ column: animation as ViewStyle });
  }, [count, height, restMs, slideMs]);
  return (
    <View style={{ height, overflow: 'hidden' }}>
      <View style={column}>
        {lines}
        {/* Once more, so that nobody sees where the turns begin again. */}
        {lines[0]}
      </View>
    </View>
  );
}
