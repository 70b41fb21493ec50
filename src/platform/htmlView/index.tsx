import { useReducer } from 'react';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { htmlPage } from './htmlPage';
import type { HtmlViewProps, WebPageProps } from './types';

// Run by the app, which the page's ban on scripts does not concern.
const tellHeight =
  'window.ReactNativeWebView.postMessage(String(document.body.scrollHeight)); true;';

const isWebAddress = (url: string) => /^https?:/.test(url);

// Otherwise a link that asks for a window of its own gets one that nobody sees.
const oneWindow = { setSupportMultipleWindows: false };

/** From here a page may read what is packed into the app, and nothing else on the phone. */
const packedFiles = 'file:///android_asset/';

export function HtmlView({ html, onHeight, style, testID, ...look }: HtmlViewProps) {
  // A phone that is short of memory ends the page while another app is open, and leaves an empty view.
  const [opened, openAgain] = useReducer((times: number) => times + 1, 0);
  return (
    <WebView
      {...oneWindow}
      key={opened}
      onRenderProcessGone={({ nativeEvent }) => {
        if (!nativeEvent.didCrash) openAgain();
      }}
      testID={testID}
      source={{ html: htmlPage(html, look), baseUrl: packedFiles }}
      originWhitelist={['*']}
      style={[style, { backgroundColor: 'transparent' }]}
      scrollEnabled={!onHeight}
      nestedScrollEnabled
      scalesPageToFit={false}
      setDisplayZoomControls={false}
      injectedJavaScript={tellHeight}
      onMessage={({ nativeEvent }) => onHeight?.(Number(nativeEvent.data) || 0)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isWebAddress(url)) void Linking.openURL(url).catch(() => {});
        return !isWebAddress(url);
      }}
    />
  );
}

export function WebPage({ uri, onNavigate, onError, onMessage, ...rest }: WebPageProps) {
  return (
    <WebView
      {...rest}
      {...oneWindow}
      source={{ uri }}
      scalesPageToFit={false}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onError={({ nativeEvent }) => onError?.(new Error(nativeEvent.description))}
      onRenderProcessGone={() => onError?.(new Error('The phone has ended the page'))}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    />
  );
}
