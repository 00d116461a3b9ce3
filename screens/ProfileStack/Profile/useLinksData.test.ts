/*
 * Checks how createSections orders sections and rows, each section boiled down to its title and
 * the types of its rows.
 */
import { createSections } from './useLinksData';

const types = (sections: ReturnType<typeof createSections>) =>
  sections.map(({ title, data }) => [title, ...data.map(({ type }) => type)]);

it('puts the shop’s menu below what the app knows, and the account’s own rows at its end', () => {
  const link = { title: 'My orders', link: { url: 'https://shop.example/orders' } };
  // The second section has no type and must vanish, while the third has no items and must keep its
  // title.
  const menu = [
    { title: 'Account', type: 'ACCOUNT', items: [link] },
    { title: 'Not for this app', items: [link] },
    { title: 'Help', type: 'SUPPORT', items: [] },
  ];
  expect(types(createSections(menu, true, 'Preferences'))).toEqual([
    [undefined, 'user'],
    ['Preferences', 'selectCountry', 'gender'],
    ['Account', 'general', 'privacyPolicy', 'logout', 'deleteAccount'],
    ['Help'],
  ]);
  // A guest gets the club in place of the user.
  expect(types(createSections(menu, false, 'Preferences'))[0]).toEqual([undefined, 'club']);
  expect(createSections(null, true, 'Preferences')).toEqual([]);
});
