import { Logger } from 'core-utils';

import { createOrderRows } from './orderRows';

const report = jest.spyOn(Logger.sentry, 'captureMessage').mockImplementation();

const order = (id: string, type: string | null, createdAt: string) => ({ id, createdAt, state: { type } });
const page = (...items: ReturnType<typeof order>[]) => ({ orders: { listing: { items } } });
const read = (...pages: ReturnType<typeof page>[]) =>
  createOrderRows(pages).map((row) => ('order' in row ? row.order.id : `${row.type} ${row.title}`));

it('puts active orders first, and one heading above the finished ones of a month', () => {
  const first = page(
    order('1', 'DELIVERED', '2026-03-31T10:00:00Z'),
    order('2', 'READY_FOR_PERSONAL_PICKUP', '2026-03-30T10:00:00Z'),
    order('3', null, '2026-03-30T10:00:00Z'),
    order('4', 'CANCELED', '2026-02-10T10:00:00Z'),
  );
  const second = page(
    order('4', 'CANCELED', '2026-02-10T10:00:00Z'),
    order('5', 'RETURNED', '2026-02-09T10:00:00Z'),
    order('6', 'PACKED', '2026-02-01T10:00:00Z'),
  );
  expect(read(first, second)).toEqual([
    'section-title-last ',
    '2',
    '6',
    'section-title 2026-03',
    '1',
    'section-title 2026-02',
    '4',
    '5',
  ]);
  expect(report).toHaveBeenCalledWith('Order state type is missing in the response');
});

it('has no headings without orders below them', () => {
  expect(read(page())).toEqual([]);
  expect(read(page(order('1', 'PACKED', '2026-03-31T10:00:00Z')))).toEqual(['section-title-last ', '1']);
});
