import { createSections } from './sections';

const link = { url: 'https://shop.example/a', title: 'A', deeplink: { link: 'category/1' } };
const item = (label: string | null, to: object | null = link) => ({ id: label, label, link: to });

it('keeps titles and pages together, and leaves out what leads nowhere', () => {
  const menu = [
    { label: 'All', sections: null },
    {
      label: 'Men',
      sections: [
        { label: 'Shoes', link, groups: [{ items: [item('Running'), item(null)] }, { items: [item('Skate')] }] },
        { label: 'New in', link, groups: [] },
        { label: 'Nowhere', link: { url: 'https://shop.example/b' }, groups: [] },
      ],
    },
  ];
  const [all, men] = createSections(menu as never);
  expect(all).toEqual({ title: 'All', sections: [] });
  expect(men?.title).toBe('Men');
  expect(men?.sections.map(({ title, contents }) => [title, ...contents.map((row) => row.title)])).toEqual([
    ['Shoes', 'Running', 'Skate'],
    ['New in'],
  ]);
  expect(createSections(null)).toEqual([]);
});
