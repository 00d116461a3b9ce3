/*
 * Shows the carousel with four benefits, the second without an icon. The icon is an inline SVG, so
 * nothing has to be loaded from the network.
 */
import { Box } from '../../atoms/Box';
import { ClubBenefits } from './ClubBenefits';

const icon = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><circle cx="4" cy="4" r="3.5" fill="#84dc86"/></svg>',
)}`;

const benefits = ['5% back', 'A birthday gift', 'Free shipping', 'Early access'].map((title, index) => ({
  title,
  icon: index === 1 ? null : icon,
}));

export default () => (
  <Box mx={-16} bg="primary.base">
    <ClubBenefits benefits={benefits} />
  </Box>
);
