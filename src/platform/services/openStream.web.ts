/** The browser opens the stream again by itself whenever it breaks. */
export function openStream(address: string, onText: (text: string) => void): void {
  const stream = new EventSource(address);
  stream.addEventListener('message', ({ data }) => onText(data));
}
