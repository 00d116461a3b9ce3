import { ProductCounter } from '../../molecules/ProductCounter';
import { useCartCardState } from './cartCardState';

/** Gets the count that was shown, not the new one. */
type Change = (variantId: string, count: number, customizationSessionId?: number | null) => void;

interface Props {
  onPressDecrease: Change;
  onPressIncrease: Change;
}

export function CartCounter({ onPressDecrease, onPressIncrease }: Props) {
  const { variantId, count, customizationSessionId, name } = useCartCardState();
  if (!variantId) return null;
  return (
    <ProductCounter
      count={count ?? 0}
      name={name}
      onPressDecrease={(shown) => onPressDecrease(variantId, shown, customizationSessionId)}
      onPressIncrease={(shown) => onPressIncrease(variantId, shown, customizationSessionId)}
    />
  );
}
