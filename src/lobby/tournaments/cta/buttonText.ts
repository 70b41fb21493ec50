import { StyleSheet } from 'react-native';

/** Buttons of tournaments say their texts as they are written, not in capitals. */
export const buttonText = StyleSheet.create({ plain: { textTransform: 'none' } });
