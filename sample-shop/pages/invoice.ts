/*
 * Writes an invoice as a one-page PDF by hand, without a library. The order is first turned into
 * short lines of text, which are reduced to plain ASCII and then placed in the few objects that
 * such a file needs.
 */
import type { Context } from '../context';
import type { Order } from '../world/orders';
import { keptLines, orderTotals } from '../world/orders';
import { findVariant } from '../world/stock';

/** The built-in typeface of PDF readers has no accents beyond those of western Europe. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .replace(/[^\x20-\x7e]/g, ' ')
    .replace(/[\\()]/g, '\\$&');

/** One page of text lines as a PDF file. */
function writePdf(lines: string[]) {
  // Round brackets delimit a string in PDF, which is why plain puts a backslash before those in
  // the text.
  const text = lines.map((line) => `(${plain(line)}) Tj T*`).join('\n');
  // The first line stands at height 780 and each next one 18 points lower, so the third is at 744.
  const stream = `BT /F1 11 Tf 18 TL 56 780 Td\n${text}\nET`;
  // An object's number is its place in this list plus one, and references such as "4 0 R" rely on
  // it. Reordering breaks them.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Offsets must be bytes. Counting characters works because the content is ASCII. The first
    // object follows the nine characters of the header, giving "0000000009 00000 n".
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  // One more than the objects, for the free entry numbered 0.
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\n`;
  return Buffer.from(`${file}startxref\n${start}\n%%EOF\n`, 'latin1');
}

export function invoiceOf(context: Context, order: Order) {
  const { currency } = context.shop;
  const totals = orderTotals(context, order);
  // Without a billing address all three are undefined, and their lines are left out.
  const { company, companyId, vatNumber } = order.billingAddress ?? {};
  const amount = (sum: number) => `${sum.toFixed(2)} ${currency.code}`;
  return writePdf([
    `${context.house.toUpperCase()}  -  ${order.id}`,
    new Date(order.createdAt).toISOString().slice(0, 10),
    ...[company, companyId, vatNumber].flatMap((line) => line ?? []),
    '',
    ...keptLines(order).flatMap(({ variantId, quantity }) => {
      const found = findVariant(variantId);
      return found ? [`${quantity} x  ${found.product.fullName}`] : [];
    }),
    '',
    `-${amount(totals.discount)}`,
    `+${amount(totals.delivery + totals.payment + totals.services)}`,
    `=${amount(totals.total)}`,
  ]);
}
