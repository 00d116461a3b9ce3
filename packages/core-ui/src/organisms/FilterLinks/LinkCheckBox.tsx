import { memo, type ReactNode } from 'react';

import { CheckBox } from '../../atoms/CheckBox';
import { Row } from '../../atoms/Row';
import { Link } from '../../molecules/Link';

interface Props {
  title: string;
  selected: boolean;
  /** Gets the new tick. */
  onPress: (isSelected: boolean) => void;
  testID?: string;
  /** Between the tick and the title. */
  children?: ReactNode;
}

/** A value that can be ticked. */
export const LinkCheckBox = memo(function LinkCheckBox({ title, selected, onPress, testID, children }: Props) {
  return (
    <Link
      justify="flex-start"
      spacingX="s16"
      pressable="color"
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      onPress={() => onPress(!selected)}
      testID={testID}
    >
      <Row wide align="center">
        <CheckBox isChecked={selected} />
        {children}
        <Link.LinkText flexShrink={1} pl="s10">
          {title}
        </Link.LinkText>
      </Row>
    </Link>
  );
});
