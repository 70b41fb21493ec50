import { type CSSProperties, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { htmlHeight } from './htmlHeight';
import { htmlPage } from './htmlPage';
import type { HtmlViewProps, WebPageProps } from './types';

const frameStyle: CSSProperties = { border: 0, width: '100%', height: '100%' };

const isWebAddress = (uri: string) => /^https?:/i.test(uri);

export function HtmlView({ html, fontSize, color, onHeight, style, testID }: HtmlViewProps) {
  const [width, setWidth] = useState(0);
  const page = useMemo(() => htmlPage(html, { fontSize, color }), [html, fontSize, color]);
  const report = useEffectEvent((...text: Parameters<typeof htmlHeight>) =>
    onHeight?.(htmlHeight(...text)),
  );
  useEffect(() => {
    if (width > 0) report(html, width, fontSize);
  }, [html, width, fontSize]);

  return (
    <View
      style={style}
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {/* Neither scripts nor our origin; its links open beside the app. */}
      <iframe
        // A frame that goes on to another text may stay blank, and leaves an entry in the history.
        key={page}
        title="Text"
        sandbox="allow-popups allow-popups-to-escape-sandbox"
        srcDoc={page}
        style={frameStyle}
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
