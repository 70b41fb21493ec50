export { Pager } from '@/foundation/ui/Pager';
