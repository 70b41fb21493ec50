import { type CSSProperties, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { htmlHeight } from './htmlHeight';
import { htmlPage } from './htmlPage';
import type { HtmlViewProps, WebPageProps } from './types';

export type { HtmlViewProps, WebPageProps } from './types';

const frameStyle: CSSProperties = { border: 0, width: '100%', height: '100%' };

const isWebAddress = (uri: string) => /^https?:/i.test(uri);

export function HtmlView({ html, fontSize, color, onHeight, style, testID }: HtmlViewProps) {
  const [width, setWidth] = useState(0);
  const page = useMemo(() => htmlPage(html, { fontSize, color }), [html, fontSize, color]);
  const report = useRef(onHeight);
  report.current = onHeight;

  useEffect(() => {
    if (width > 0) report.current?.(htmlHeight(html, width, fontSize));
  }, [html, width, fontSize]);

  return (
    <View
      style={style}
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {/* Neither scripts nor our origin; its links open beside the app. */}
      <iframe
        title="Text"
        sandbox="allow-popups allow-popups-to-escape-sandbox"
        srcDoc={page}
        style={frameStyle}
      />
    </View>
  );
}

/**
 * A page of another origin keeps its address to itself, so a page that works with the app posts
 * { address } as it opens. Everything else that it posts is a message.
 */
export function WebPage({ uri, style, testID, ...handlers }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(handlers);
  latest.current = handlers;

  useEffect(() => {
    if (!isWebAddress(uri)) {
      latest.current.onError?.(new Error('This is no web address'));
      return;
    }
    latest.current.onLoadStart?.();
    latest.current.onNavigate?.(uri);
  }, [uri]);

  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      if (typeof data?.address === 'string') latest.current.onNavigate?.(data.address);
      else latest.current.onMessage?.(typeof data === 'string' ? data : JSON.stringify(data));
    };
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
        onLoad={() => latest.current.onLoadEnd?.()}
      />
    </View>
  );
}
