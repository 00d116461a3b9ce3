import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useTranslation } from 'core-hooks';
import { Subheading } from 'core-ui';
import { type SharedValue, withTiming } from 'react-native-reanimated';

interface Props {
  title: string;
  isLoading: boolean;
  isDisabled: boolean;
  snapPoint: number;
  progress: SharedValue<number>;
}

/** The head of the sheet: a press moves it up, and down again. */
export function OutfitHeader({ snapPoint, progress, ...heading }: Props) {
  const { t } = useTranslation();
  const { snapToIndex } = useBottomSheet();
  const move = () => {
    const next = snapPoint === 0 ? 1 : 0;
    snapToIndex(next);
    progress.set(withTiming(next));
  };
  return (
    <Subheading
      {...heading}
      subtitle={t('screens.productDetail.buyProductsFromOutfits')}
      progress={progress}
      onPress={move}
    />
  );
}
