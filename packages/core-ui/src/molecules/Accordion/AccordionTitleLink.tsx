import { type ServerLink, useDeepLinkNavigation } from 'core-hooks';
import { duration } from 'core-theme';

import { Row } from '../../atoms/Row';
import { Link } from '../Link';

interface Props {
  title?: string | null;
  link?: ServerLink | null;
}

export function AccordionTitleLink({ title, link }: Props) {
  const follow = useDeepLinkNavigation('Shopping');
  return (
    <Row wide px="s16">
      <Link title={title ?? ''} onPress={follow(link)} pressable="color" unstable_pressDelay={duration.d50} />
    </Row>
  );
}
