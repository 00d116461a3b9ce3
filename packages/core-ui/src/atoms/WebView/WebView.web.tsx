import { isShopAddress } from 'core-navigation';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { ActivityIndicator } from '../ActivityIndicator';
import { Center } from '../Center';
import type { WebViewProps } from './WebView.types';

/** Where a page of the shop is by now; a browser keeps that of any other site to itself. */
function readAddress(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** A frame. A page of another site keeps its history to itself, so only the shop's own pages can go back. */
export function WebView({ url, backgroundColor, onNavigate, onMessage, ref }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef(0);
  const [isLoading, setIsLoading] = useState(true);
  useImperativeHandle(ref, () => ({
    goBack: () => {
      if (visited.current < 2 || !frame.current?.contentDocument) return false;
      visited.current -= 2;
      frame.current.contentWindow?.history.back();
      return true;
    },
  }));
  // Anybody may post to a window.
  const hear = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isOurs = source === frame.current?.contentWindow && origin === new URL(url, window.location.href).origin;
    if (isOurs && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return (
    <>
      <iframe
        ref={frame}
        title={url}
        src={url}
        onLoad={() => {
          visited.current += 1;
          setIsLoading(false);
          const address = readAddress(frame.current);
          if (address) onNavigate?.(address);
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
