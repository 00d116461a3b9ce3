import { useState } from 'react';

import { Box } from '../../atoms/Box';
import { Term, type TermProps } from './Term';

function Example(props: TermProps) {
  const [isChecked, setIsChecked] = useState(props.isChecked);
  return (
    <Term
      perex="I agree to the"
      link="terms and conditions"
      suffix="of the club and of all its partner stores across Europe"
      url="https://example.com/terms"
      versionId="terms-1"
      {...props}
      isChecked={isChecked}
      onPressCheck={(_, next) => setIsChecked(next)}
    />
  );
}

export default () => (
  <Box gap="s16">
    <Example />
    <Example isChecked link="terms and conditions, including those of the delivery companies and payment services" />
    <Example inverted suffix="." />
    <Example showCheckBox={false} />
  </Box>
);
