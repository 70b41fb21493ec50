export { ORDINAL_INDICATOR } from '@/foundation/ordinals';
