export type { FontWeight } from './families';
// The six faces are packed into the Android app under their family names (see app.json).
export { familyOf as getFont } from './families';
