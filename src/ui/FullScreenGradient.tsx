export { FullScreenGradient } from '@/foundation/ui/FullScreenGradient';
