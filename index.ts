import { hideSplash } from '@/platform/app';
import { registerRoot } from '@/platform/registry';
import { App } from '@/shell/App';

// Only development builds hold the page that shows every piece of the UI kit.
if (__DEV__ && globalThis.location?.search.startsWith('?gallery')) {
  const parts = Promise.all([import('@/shell/gallery/Gallery'), import('@/locale')]);
  parts.then(async ([{ Gallery }, { loadWholeDefaultTable }]) => {
    await loadWholeDefaultTable();
    registerRoot('velquaron', Gallery);
    hideSplash();
  });
} else {
  registerRoot('velquaron', App);
}
