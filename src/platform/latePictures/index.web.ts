import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

const pausesMs = [2_000, 8_000, 30_000];
const triesSoFar = new WeakMap<HTMLImageElement, number>();

/** Has pictures that failed on a weak line still come; the browser by itself would leave their places empty. */
export function retryPictures(): void {
  const { load } = ImageLoader;
  ImageLoader.load = (address, onLoad, onError) =>
    load(address, onLoad, (event) => {
      onError(event);
      if (event.target instanceof HTMLImageElement) askAgain(event.target);
    });
}

function askAgain(picture: HTMLImageElement): void {
  const ask = () => picture.setAttribute('src', picture.src);
  if (!navigator.onLine) {
    window.addEventListener('online', ask, { once: true });
    return;
  }
  const tries = triesSoFar.get(picture) ?? 0;
  triesSoFar.set(picture, tries + 1);
  if (tries < pausesMs.length) setTimeout(ask, pausesMs[tries]);
}
