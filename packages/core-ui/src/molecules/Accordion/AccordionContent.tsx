import { byBrand } from 'core-config';
import type { ServerLink } from 'core-hooks';
import { Device, duration, headingCase } from 'core-theme';
import { memo } from 'react';
import { FadeIn } from 'react-native-reanimated';

import { PressableColor } from '../../atoms/PressableColor';
import { ARow, Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';

export const ACCORDION_CONTENT_HEIGHT = 50;

export interface Entry {
  id?: string | null;
  title?: string | null;
  link?: ServerLink | null;
}

interface Props extends Entry {
  index: number;
  onPress: (link: ServerLink) => void;
}

export const AccordionContent = memo(function AccordionContent({ title, link, onPress, index }: Props) {
  return (
    <ARow wide h={ACCORDION_CONTENT_HEIGHT} px="s16" entering={Device.isAndroid ? FadeIn : undefined}>
      <PressableColor
        wide
        h={ACCORDION_CONTENT_HEIGHT}
        unstable_pressDelay={duration.d50}
        onPress={() => link && onPress(link)}
        testID={testID.shopping.link(index)}
      >
        <Row
          wide
          h={ACCORDION_CONTENT_HEIGHT}
          pl="s8"
          align="center"
          borderBottomWidth={byBrand({ trovana: 's1', lumisse: 's0' })}
          borderBottomColor={byBrand({ trovana: 'divider.light', lumisse: 'transparent' })}
        >
          <Text fontSize="xs" numberOfLines={2} textTransform={headingCase}>
            {title}
          </Text>
        </Row>
      </PressableColor>
    </ARow>
  );
});
