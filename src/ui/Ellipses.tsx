export { Ellipses } from '@/foundation/ui/Ellipses';
