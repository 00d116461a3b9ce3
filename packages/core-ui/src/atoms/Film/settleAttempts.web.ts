import type { RefObject } from 'react';

/**
 * A film that isn't there is told by its player's status. Browsers also refuse each attempt to play it, and the player
 * leaves those refusals to nobody.
 */
export function settleAttempts(view: { nativeRef: RefObject<HTMLVideoElement | null> } | null) {
  const video = view?.nativeRef.current;
  // Each drawing hands over the view again.
  if (!video || Object.hasOwn(video, 'play')) return;
  const play = video.play.bind(video);
  video.play = () => play().catch(() => undefined);
}
