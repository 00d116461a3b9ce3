import { duration } from 'core-theme';
import { ABox } from 'core-ui';
import { type ComponentProps, useEffect, useState } from 'react';

interface Props extends ComponentProps<typeof ABox> {
  isShown: boolean;
}

/** Fades away before it goes. How its children come in is their own affair. */
export function Leaving({ isShown, ...props }: Props) {
  const [isGone, setIsGone] = useState(!isShown);
  useEffect(() => {
    const timer = setTimeout(() => setIsGone(!isShown), isShown ? 0 : duration.d250);
    return () => clearTimeout(timer);
  }, [isShown]);

  if (isGone && !isShown) return null;
  return (
    <ABox
      {...props}
      opacity={isShown ? 1 : 0}
      style={{ transitionProperty: 'opacity', transitionDuration: isShown ? 0 : duration.d250 }}
    />
  );
}
