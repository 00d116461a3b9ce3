import { duration } from 'core-theme';
import { Link, testID, Unfolding, type useFold } from 'core-ui';

type Fold = ReturnType<typeof useFold>;

interface Props extends Pick<Fold, 'isOpen' | 'progress'> {
  title: string;
  onPress: () => void;
  index: number;
}

export const AccordionTitle = ({ title, onPress, isOpen, progress, index }: Props) => (
  <Link
    title={title}
    onPress={onPress}
    pressable="color"
    unstable_pressDelay={duration.d50}
    cancelable={false}
    accessibilityRole="button"
    accessibilityState={{ expanded: isOpen }}
    spacingX="s16"
    borderTopWidth={1}
    borderBottomWidth={0}
    borderColor="primary.base"
    accessoryRight={<Unfolding.Arrow progress={progress} />}
    testID={testID.productDetail.accordionItem(index)}
  />
);
