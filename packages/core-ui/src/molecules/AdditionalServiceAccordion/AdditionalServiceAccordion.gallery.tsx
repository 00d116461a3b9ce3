import { Box } from '../../atoms/Box';
import { AdditionalServiceAccordion } from './AdditionalServiceAccordion';

const service = {
  id: '1',
  name: 'Two more years of guarantee',
  type: { id: '1', name: 'GUARANTEE_60' },
  description: '### What it covers\n\nWe repair **everything** that breaks, see [the conditions](https://example.com).',
  price: { amount: 149, currency: 'CZK' },
  inCart: true,
};

export default () => (
  <Box mx={-16}>
    <AdditionalServiceAccordion additionalService={service} />
    <AdditionalServiceAccordion
      disabled
      additionalService={{ ...service, id: '2', name: 'Gift wrapping', type: { id: '2', name: 'WRAPPING' } }}
    />
  </Box>
);
