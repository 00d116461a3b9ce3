import { type ComponentProps, memo, type ReactNode } from 'react';

import { CheckBox } from '../../atoms/CheckBox';
import { Row } from '../../atoms/Row';
import { Link } from '../../molecules/Link';

interface Props {
  title: string;
  selected: boolean;
  /** Gets the new tick. */
  onPress: (isSelected: boolean) => void;
  /** How far the row's content keeps from the edges. */
  spacingX?: ComponentProps<typeof Link>['spacingX'];
  testID?: string;
  /** Between the tick and the title. */
  children?: ReactNode;
}

/** A value that can be ticked. */
export const LinkCheckBox = memo(function LinkCheckBox({
  title,
  selected,
  onPress,
  spacingX = 's16',
  testID,
  children,
}: Props) {
  return (
    <Link
      justify="flex-start"
      spacingX={spacingX}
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
