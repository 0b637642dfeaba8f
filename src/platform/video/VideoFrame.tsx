import { applicationId } from 'expo-application';
import { WebView } from 'react-native-webview';
import type { VideoFrameProps } from './types';

/** An embedded player that fills its parent and cannot be led away to another page. */
export function VideoFrame({ url, title, onError, overScrollMode }: VideoFrameProps) {
  return (
    <WebView
      // The player refuses to start unless it is told who embeds it.
      source={{ uri: url, headers: { Referer: `https://${applicationId}` } }}
      aria-label={title}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      overScrollMode={overScrollMode}
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={(request) => request.isTopFrame === false || request.url === url}
      onError={onError}
      onHttpError={onError}
    />
  );
}
