import { createElement, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { NativeVideoPlayerProps } from '@/shared/platform/video/types';
import type { WebPageProps } from '@/shared/platform/webPage/types';
import { seam } from './seam';

/**
 * The web views in unit tests: plain views that hold the application's props. `fireEvent(view, 'message', …)` sends a
 * message from the page, `view.props.shouldLoad(url, true)` calls its filter.
 */
export function WebPage({ ref, ...props }: WebPageProps) {
  const { webPageCalls } = seam.state;
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => void webPageCalls.push(script),
    reload: () => void webPageCalls.push('reload'),
    goBack: () => void webPageCalls.push('goBack'),
  }));
  return createElement(View, props);
}

export const NativeVideoPlayer = (props: NativeVideoPlayerProps) => createElement(View, props);
