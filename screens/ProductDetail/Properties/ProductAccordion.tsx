import { useTranslation } from 'core-hooks';
import { Box, Unfolding, useFold } from 'core-ui';
import { compositionKey } from 'core-utils';
import type { TextKey } from 'locales';

import { AccordionProperties } from './AccordionProperties';
import { AccordionPropertiesDescription } from './AccordionPropertiesDescription';
import { AccordionTitle } from './AccordionTitle';
import type { Property } from './types';

const TITLES: Record<string, TextKey | undefined> = {
  brand: 'screens.productDetail.productInfo.labels.brand',
  cares: 'screens.productDetail.productInfo.labels.cares',
  delivery: 'screens.productDetail.productInfo.labels.delivery',
  details: 'screens.productDetail.productInfo.labels.details',
  materials: 'screens.productDetail.productInfo.labels.materials',
  reviews: 'screens.productDetail.productInfo.labels.reviews',
  size_info: 'screens.productDetail.productInfo.labels.sizeInfo',
  sustainability: 'screens.productDetail.productInfo.labels.sustainability',
};

/** Their values explain themselves. */
const DESCRIBED = ['sustainability', 'materials'];

interface Props {
  /** What the server calls the group. */
  name: string;
  properties: Property[];
  index: number;
}

/** A group of the product's properties, which opens and closes. */
export function ProductAccordion({ name, properties, index }: Props) {
  const { t } = useTranslation();
  const { toggle, ...fold } = useFold();
  const title = TITLES[name];
  const Rows = DESCRIBED.includes(name) ? AccordionPropertiesDescription : AccordionProperties;
  return (
    <Box wide>
      <AccordionTitle title={title ? t(title) : name} onPress={toggle} index={index} {...fold} />
      <Unfolding {...fold}>
        <Box pt="s12" pb="s24" gap="s10">
          {properties.map((property, place) => (
            <Rows key={compositionKey(property.id, place)} {...property} />
          ))}
        </Box>
      </Unfolding>
    </Box>
  );
}
