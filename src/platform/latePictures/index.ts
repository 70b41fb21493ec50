/** A phone finds the app's pictures in its package. */
export function retryPictures(): void {}
