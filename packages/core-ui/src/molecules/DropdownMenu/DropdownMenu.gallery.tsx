/*
 * Places menus where there is little room for them: at the left edge, in the middle, at the right
 * edge, and low on the page. Together they show how a menu is moved to stay within the window.
 */
import { Box } from '../../atoms/Box';
import { GlyphIcon } from '../../atoms/GlyphIcon';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { DropdownMenu } from './DropdownMenu';
import type { MenuItem } from './Menu';

/**
 * The last entry is the destructive one. The low menu takes only that one, through slice(2).
 */
const items: MenuItem[] = [
  { key: 'share', title: 'Share', icon: 'share-apple', onSelect: () => console.info('share') },
  { key: 'rename', title: 'Rename', icon: 'pencil', onSelect: () => console.info('rename') },
  { key: 'delete', title: 'Delete', icon: 'trash', isDestructive: true, onSelect: () => console.info('delete') },
];

export default () => (
  <Box gap="s48">
    <Row justify="space-between">
      {['left', 'middle', 'right'].map((place) => (
        <DropdownMenu key={place} items={items} accessibilityLabel="Summer 2025" p="s12" testID={`menu-${place}`}>
          <GlyphIcon name="edit" size={20} />
        </DropdownMenu>
      ))}
    </Row>
    <Box h={600} justify="flex-end" align="flex-end">
      <DropdownMenu items={items.slice(2)} accessibilityLabel="Sneakers" p="s16" testID="menu-low">
        <Text fontSize="2xl">...</Text>
      </DropdownMenu>
    </Box>
  </Box>
);
