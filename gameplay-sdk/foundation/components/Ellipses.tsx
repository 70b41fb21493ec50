export { Ellipses, ellipsesStyles } from '@/foundation/ui/Ellipses';
