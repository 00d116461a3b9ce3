import { Box } from '../../atoms/Box';
import { ActiveFilters } from './ActiveFilters';

const data = [
  { type: 'size', typeName: 'Shoes', id: { type: 'footwear', name: 'EU', value: '42' } },
  { type: 'color', id: '7', name: 'White' },
  { type: 'price', name: 'Price 50 to 120 EUR' },
];

export default () => (
  <Box mx={-16}>
    <ActiveFilters data={data} stack="Home" />
  </Box>
);
