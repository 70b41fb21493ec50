import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Collapsible } from './Collapsible';
import { TouchableView } from './TouchableView';

interface AccordionProps<Section> {
  sections: readonly Section[];
  /** The places of the open sections: one at most. */
  activeSections: readonly number[];
  /** Told after each tap: the place of the opened section alone, or nothing after a closing. */
  onChange: (activeSections: number[]) => void;
  renderHeader: (section: Section, index: number, isActive: boolean) => ReactNode;
  renderContent: (section: Section, index: number, isActive: boolean) => ReactNode;
  duration?: number;
}

/** Sections under headers, of which opening one closes the others. */
export function Accordion<Section>({
  sections,
  activeSections,
  onChange,
  renderHeader,
  renderContent,
  duration,
}: AccordionProps<Section>) {
  return sections.map((section, index) => {
    const isActive = activeSections.includes(index);
    return (
      // A section has no name of its own: its place in the list is what `activeSections` holds.
      // biome-ignore lint/suspicious/noArrayIndexKey: see above
      <View key={index}>
        <TouchableView
          accessibilityRole="button"
          aria-expanded={isActive}
          onPress={() => onChange(isActive ? [] : [index])}
        >
          {renderHeader(section, index, isActive)}
        </TouchableView>
        <Collapsible isOpen={isActive} duration={duration}>
          {renderContent(section, index, isActive)}
        </Collapsible>
      </View>
    );
  });
}
