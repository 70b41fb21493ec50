import { hideSplash } from '@/platform/app';
import { registerRoot } from '@/platform/registry';
import { App } from '@/shell/App';

// Only development builds hold the page that shows every piece of the UI kit.
if (__DEV__ && globalThis.location?.search.startsWith('?gallery')) {
  // Named before the import: with this comes what fetches the parts of the app.
  const register = registerRoot;
  import('@/shell/gallery/Gallery').then(({ Gallery }) => {
    register('velquaron', Gallery);
    hideSplash();
  });
} else {
  registerRoot('velquaron', App);
}
