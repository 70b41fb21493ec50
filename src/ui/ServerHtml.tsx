import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { readRemoteNumber } from '@/core/remoteConfig';
import { HtmlView } from '@/platform/htmlView';
import { useGetWebViewFontSize } from '@/utils/useGetWebViewFontSize';
import { pageTypeface } from './fonts/typeface';

interface ServerHtmlProps {
  html: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Terms and other texts that servers send as pages, as high as they are long. */
export function ServerHtml({ html, color, style }: ServerHtmlProps) {
  const [fontSize] = useGetWebViewFontSize();
  const [opacity] = useState(() => readRemoteNumber('web_view_opacity'));
  const [height, setHeight] = useState(0);
  return (
    <HtmlView
      html={html}
      fontSize={fontSize}
      color={color}
      typeface={pageTypeface}
      onHeight={setHeight}
      style={[{ height, opacity }, style]}
    />
  );
}
