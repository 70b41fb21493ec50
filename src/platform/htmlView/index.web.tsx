import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { htmlPage } from './htmlPage';
import type { HtmlViewProps, WebPageProps } from './types';

const frameStyle: CSSProperties = { border: 0, width: '100%', height: '100%' };

const isWebAddress = (uri: string) => /^https?:/i.test(uri);

/** Tells how high the page is, anew when its pictures come or its width changes. */
function followHeight(frame: HTMLIFrameElement, onHeight: (height: number) => void) {
  const body = frame.contentDocument?.body;
  if (!body) return;
  // The frame's own window takes the observer along when it goes.
  const { ResizeObserver } = frame.contentWindow as Window & typeof globalThis;
  new ResizeObserver(() => onHeight(body.offsetHeight)).observe(body);
}

export function HtmlView({ html, onHeight, style, testID, ...look }: HtmlViewProps) {
  const page = htmlPage(html, look);
  const report = useEffectEvent((height: number) => onHeight?.(height));
  const [frame, setFrame] = useState<HTMLIFrameElement>();
  useEffect(() => {
    if (frame) followHeight(frame, report);
  }, [frame]);

  return (
    <View style={style} testID={testID}>
      {/* It shares our origin, for the typeface's sake, and runs no script that could use it. */}
      <iframe
        // A frame that goes on to another text may stay blank, and leaves an entry in the history.
        key={page}
        title="Text"
        sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
        srcDoc={page}
        style={frameStyle}
        onLoad={({ currentTarget }) => setFrame(currentTarget)}
      />
    </View>
  );
}

/** Each page visited in a frame would take a press of the browser's back button once the frame is gone. */
function leaveNoHistory() {
  const { length, state } = window.history;
  return () => {
    const visited = window.history.length - length;
    if (visited > 0 && window.history.state === state) window.history.go(-visited);
  };
}

/**
 * A page of another origin keeps its address to itself, so a page that works with the app posts
 * { address } as it opens. Everything else that it posts is a message.
 */
export function WebPage({
  uri,
  onLoadStart,
  onLoadEnd,
  onNavigate,
  onMessage,
  onError,
  style,
  testID,
}: WebPageProps) {
  const begin = useEffectEvent((address: string) => {
    if (!isWebAddress(address)) {
      onError?.(new Error('This is no web address'));
      return;
    }
    onLoadStart?.();
    onNavigate?.(address);
  });
  useEffect(() => begin(uri), [uri]);
  useEffect(leaveNoHistory, []);

  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow) return;
    if (typeof data?.address === 'string') onNavigate?.(data.address);
    else onMessage?.(typeof data === 'string' ? data : JSON.stringify(data));
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <View style={style} testID={testID}>
      <iframe
        ref={frame}
        title="Web page"
        src={isWebAddress(uri) ? uri : undefined}
        sandbox="allow-scripts allow-forms allow-same-origin allow-popups"
        style={frameStyle}
        onLoad={() => onLoadEnd?.()}
      />
    </View>
  );
}
