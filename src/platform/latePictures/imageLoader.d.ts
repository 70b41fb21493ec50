/** Loads the pictures of every `Image` in a browser. */
declare module 'react-native-web/dist/modules/ImageLoader' {
  const ImageLoader: {
    load(
      address: string,
      onLoad: (event: unknown) => void,
      onError: (event: Event) => void,
    ): number;
  };
  export default ImageLoader;
}
