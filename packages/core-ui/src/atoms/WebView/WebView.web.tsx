import { isShopAddress } from 'core-navigation';
import { useImperativeHandle, useRef, useState } from 'react';

import { ActivityIndicator } from '../ActivityIndicator';
import { Center } from '../Center';
import type { WebViewProps } from './WebView.types';

/** A frame. A page of another site keeps its history to itself, so only the shop's own pages can go back. */
export function WebView({ url, backgroundColor, ref }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef(0);
  const [isLoading, setIsLoading] = useState(true);
  useImperativeHandle(ref, () => ({
    goBack: () => {
      if (visited.current < 2 || !frame.current?.contentDocument) return;
      visited.current -= 2;
      frame.current.contentWindow?.history.back();
    },
  }));
  return (
    <>
      <iframe
        ref={frame}
        title={url}
        src={url}
        onLoad={() => {
          visited.current += 1;
          setIsLoading(false);
        }}
        allow={isShopAddress(url) ? 'geolocation' : undefined}
        style={{ flex: 1, border: 0, backgroundColor }}
      />
      {isLoading && (
        <Center absolute inset={0} pointerEvents="none">
          <ActivityIndicator />
        </Center>
      )}
    </>
  );
}
