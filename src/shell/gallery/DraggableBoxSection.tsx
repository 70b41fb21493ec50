import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DraggableBox } from '@/ui/DraggableBox';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { Section } from './Section';

export function DraggableBoxSection() {
  const [place, setPlace] = useState({ x: SIZES.s_24, y: SIZES.s_24 });
  return (
    <Section title="Draggable box">
      <View style={styles.surroundings}>
        <DraggableBox
          side="left"
          place={place}
          clearance={0}
          threshold={SIZES.s_10}
          onDrop={setPlace}
          style={styles.box}
        >
          <Text>Drag me</Text>
        </DraggableBox>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  surroundings: {
    height: SIZES.s_160,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity50,
  },
  box: { padding: SIZES.s_12, borderRadius: SIZES.s_12, backgroundColor: COLORS.white },
});
