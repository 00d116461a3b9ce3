import { useImperativeHandle, useRef, useState } from 'react';
import { Text } from 'react-native';

import { SMALLEST, type WholeWordsProps } from './WholeWords.types';

/** Browsers don't tell where lines end, but how wide a text is whose words stay whole. */
export function WholeWords({ ref, fontSize, style, ...props }: WholeWordsProps) {
  const text = useRef<Text>(null);
  useImperativeHandle(ref, () => text.current as Text);
  const [share, setShare] = useState(1);
  const measure = () => {
    const element = text.current as unknown as HTMLElement;
    element.style.overflowWrap = 'normal';
    const { clientWidth: room, scrollWidth: width } = element;
    element.style.overflowWrap = '';
    if (width > room) setShare(Math.max(SMALLEST, (share * room) / (width + 1)));
  };
  return <Text {...props} ref={text} onLayout={measure} style={[style, share < 1 && { fontSize: fontSize * share }]} />;
}
