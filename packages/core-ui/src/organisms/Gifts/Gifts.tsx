import type { GiftDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';

import { Divider } from '../../atoms/Divider';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { CART_CARD_HEIGHT } from '../CartCard';
import { CartPicture } from '../CartCard/CartCardImage';

function GiftsCard({ image, name }: Pick<GiftDataFragment, 'image' | 'name'>) {
  const { t } = useTranslation();
  return (
    <>
      <Row h={CART_CARD_HEIGHT} p="s16" gap="s16" bg="surface.light">
        <CartPicture uri={image} />
        <Text flex={1} fontSize="2xs" fontWeight="heavy" numberOfLines={2} m={0}>
          {name}
        </Text>
        <Text fontSize="xs" fontWeight="heavy" color="textPrimary" m={0}>
          {t('general.freeOfCharge')}
        </Text>
      </Row>
      <Divider />
    </>
  );
}

/** The products that come with an order for nothing. */
export const Gifts = ({ gifts }: { gifts?: GiftDataFragment[] | null }) =>
  gifts?.map(({ id, image, name }) => <GiftsCard key={id} image={image} name={name} />);
