/*
 * Draws ticket codes as QR pictures: a single GIF, or a PDF with the code and some lines of text
 * on each page. The PDF is put together as one string whose table lists where each object begins,
 * so its characters must each be one byte; `literal` sees to that for the texts.
 */
import qrcode from 'qrcode-generator';

/**
 * Type 0 lets the library choose the smallest code that fits the text; M is the level of error
 * correction.
 */
function codeOf(text: string) {
  const code = qrcode(0, 'M');
  code.addData(text);
  code.make();
  return code;
}

/** A GIF, which every phone's picture view can show. */
export const codePicture = (text: string) =>
  Buffer.from(codeOf(text).createDataURL(16, 48).split(',')[1] ?? '', 'base64');

export type TicketPage = { title: string; lines: string[]; code: string };

// The built-in fonts of a PDF know Latin letters only.
const literal = (text: string) =>
  `(${text
    .replace(/’/g, "'")
    .normalize('NFD')
    .replace(/[^ -~]/g, '')
    .replace(/[\\()]/g, '\\$&')})`;
const written = (text: string, size: number, y: number) => `BT /F1 ${size} Tf 40 ${y} Td ${literal(text)} Tj ET`;

function drawing({ title, lines, code }: TicketPage): string {
  const modules = codeOf(code);
  const places = [...Array(modules.getModuleCount()).keys()];
  const size = 210 / places.length;
  // A PDF measures height from the bottom, so rows are counted down from 480. With 21 modules a
  // square is 10 points wide, and the first lies at 105, 470.
  const squares = places.flatMap((row) =>
    places
      .filter((column) => modules.isDark(row, column))
      .map((column) => [105 + column * size, 480 - (row + 1) * size, size, size].map((n) => n.toFixed(2)).join(' ')),
  );
  // The squares are only outlined one by one; the single 'f' after them fills them all.
  return [
    '0.29 0.75 0.73 rg 0 520 420 75 re f 1 g',
    written(title, 16, 550),
    '0 g',
    ...squares.map((square) => `${square} re`),
    'f',
    ...lines.map((line, index) => written(line, 13, 220 - index * 26)),
  ].join('\n');
}

/** A PDF with one A5 page for each ticket. */
export function ticketDocument(pages: TicketPage[]): string {
  // Objects 1 to 3 are the catalog, the page list and the font. Each ticket then takes two
  // numbers, page before content: the second ticket has 6 and 7. The order of `objects` must
  // match.
  const firstPage = 4;
  const kids = pages.map((_, index) => `${firstPage + index * 2} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} /MediaBox [0 0 420 595] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...pages
      .map(drawing)
      .flatMap((content, index) => [
        `<< /Type /Page /Parent 2 0 R /Resources << /Font << /F1 3 0 R >> >> /Contents ${firstPage + index * 2 + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ]),
  ];
  let body = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, index) => {
    // The position is taken before the object is added. An entry must be exactly 20 bytes, so the
    // space before the line break counts.
    table += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  // The table follows the body directly, so the body's length is where the table starts.
  return `${body}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
}
