import { useState } from 'react';

interface Options {
  value?: string;
  onChangeText?: (text: string) => void;
}

/**
 * The text of a field in a sheet. Sheets are drawn a moment after their screen, so a value that the screen hands back
 * comes too late for the next letter. The text therefore stands here, and gives way only to a value from elsewhere.
 */
export function useOwnText({ value, onChangeText }: Options) {
  const [text, setText] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  /** What was typed and has not come back yet. */
  const [underWay, setUnderWay] = useState<string[]>([]);

  const follow = () => {
    setText(value);
    setUnderWay([]);
  };

  if (value !== lastValue) {
    setLastValue(value);
    const place = underWay.indexOf(value ?? '');
    if (place < 0) follow();
    else setUnderWay(underWay.slice(place + 1));
  }

  return {
    text,
    type: (typed: string) => {
      setText(typed);
      setUnderWay((others) => [...others, typed]);
      onChangeText?.(typed);
    },
    /** Shows what the screen has made of the text. */
    follow,
  };
}
