export { TouchableView } from '@/foundation/ui/TouchableView';
