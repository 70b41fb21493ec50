import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

/** The text of the place in which a piece stands: the app and the tables have each their own. */
export type Typeface = ComponentType<TextProps & { weight?: 'bold' | 'regular' }>;
