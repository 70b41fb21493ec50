import { hideSplash } from '@/platform/app';
import { registerRoot } from '@/platform/registry';
import { App } from '@/shell/App';

// Only development builds hold the page that shows every piece of the UI kit.
if (__DEV__ && globalThis.location?.search.startsWith('?gallery')) {
  import('@/shell/gallery/Gallery').then(({ Gallery }) => {
    registerRoot('velquaron', Gallery);
    hideSplash();
  });
} else {
  registerRoot('velquaron', App);
}
