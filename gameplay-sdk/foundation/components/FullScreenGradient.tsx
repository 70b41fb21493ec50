export { FullScreenGradient, fullScreenGradientStyles } from '@/foundation/ui/FullScreenGradient';
