import { createRequire } from 'node:module';
import { buffer } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';

export interface Column {
  heading: string;
  /** Its part of the page's width, against those of the other columns. */
  share: number;
  align?: 'left' | 'right';
}

export interface Table {
  title: string;
  columns: readonly Column[];
  rows: readonly (readonly string[])[];
  /** A last row in bold. */
  total?: readonly string[];
}

/** Every text holds both languages, as a Hong Kong bank's papers do. */
export interface BankDocument {
  title: string;
  facts: readonly (readonly [label: string, value: string])[];
  /** For terms, which are read on phones: their pages are small, and their letters large. */
  paragraphs?: readonly string[];
  tables?: readonly Table[];
  notes?: readonly string[];
}

type Pdf = PDFKit.PDFDocument;
type Style = { font: 'regular' | 'bold'; size: number; color: string };

const MARGIN = 44;
const PADDING = 5;
const [INK, GREY, LINE, BRAND] = ['#0F1C24', '#5A6672', '#E4E9EB', '#00756B'];
const BODY: Style = { font: 'regular', size: 10, color: INK };
const STRONG: Style = { ...BODY, font: 'bold' };
const QUIET: Style = { font: 'regular', size: 9, color: GREY };
const FACT_COLUMNS: Column[] = [
  { heading: '', share: 1 },
  { heading: '', share: 1, align: 'right' },
];

const { resolve } = createRequire(import.meta.url);
const fontFiles = (weight: string) => ({
  font: resolve(`@expo-google-fonts/noto-sans-tc/${weight}/NotoSansTC_${weight}.ttf`),
  simplified: resolve(`@expo-google-fonts/noto-sans-sc/${weight}/NotoSansSC_${weight}.ttf`),
});
const FONTS = { regular: fontFiles('400Regular'), bold: fontFiles('700Bold') };

/** The library’s types leave it out. */
type WithFont = { _font: { font: { hasGlyphForCodePoint(codePoint: number): boolean } } };

const canPrint = (pdf: Pdf, letter: string) =>
  (pdf as unknown as WithFont)._font.font.hasGlyphForCodePoint(letter.codePointAt(0) ?? 0);

/** Payees on the mainland have names in Simplified Chinese, for which Hong Kong’s font would print empty boxes. */
function styled(pdf: Pdf, text: string, style: Style): Pdf {
  const { font, simplified } = FONTS[style.font];
  pdf.font(font).fontSize(style.size).fillColor(style.color);
  return text.match(/\p{Script=Han}/gu)?.every((letter) => canPrint(pdf, letter)) === false
    ? pdf.font(simplified)
    : pdf;
}

const widthOf = (pdf: Pdf) => pdf.page.width - 2 * MARGIN;
const roomLeft = (pdf: Pdf) => pdf.page.maxY() - pdf.y;

function writeRow(
  pdf: Pdf,
  columns: readonly Column[],
  cells: readonly string[],
  style: Style,
  onNewPage?: () => void,
) {
  const unit = widthOf(pdf) / columns.reduce((total, { share }) => total + share, 0);
  const boxes = columns.map(({ share, align }, index) => ({ text: cells[index] ?? '', width: share * unit, align }));
  const heights = boxes.map(({ text, width }) => styled(pdf, text, style).heightOfString(text, { width }));
  const height = Math.max(...heights) + 2 * PADDING;
  if (height > roomLeft(pdf)) {
    pdf.addPage();
    onNewPage?.();
  }

  const top = pdf.y;
  let left = MARGIN;
  for (const { text, ...box } of boxes) {
    styled(pdf, text, style).text(text, left, top + PADDING, box);
    left += box.width;
  }
  pdf.y = top + height;
  pdf.moveTo(MARGIN, pdf.y).lineTo(left, pdf.y).lineWidth(0.5).stroke(LINE);
}

function writeTable(pdf: Pdf, { title, columns, rows, total }: Table) {
  const headings = columns.map(({ heading }) => heading);
  const writeHeadings = () => writeRow(pdf, columns, headings, QUIET);
  if (roomLeft(pdf) < 130) pdf.addPage();
  else pdf.y += 24;

  styled(pdf, title, { font: 'bold', size: 12, color: BRAND }).text(title, MARGIN);
  writeHeadings();
  for (const row of rows) writeRow(pdf, columns, row, BODY, writeHeadings);
  if (total) writeRow(pdf, columns, total, STRONG, writeHeadings);
}

function numberPages(pdf: Pdf) {
  const { count } = pdf.bufferedPageRange();
  for (let index = 0; index < count; index++) {
    pdf.switchToPage(index);
    // Text below the margin would start another page.
    pdf.page.margins.bottom = 0;
    const box = { width: widthOf(pdf), align: 'right' } as const;
    styled(pdf, '', QUIET).text(`Kiv Bank · ${index + 1} / ${count}`, MARGIN, pdf.page.height - MARGIN + 10, box);
  }
}

/** Customers put them into names. The font has none, and would print empty boxes. */
const EMOJI = / ?(?:(?![©®™\d#*])[\p{Emoji}\p{Emoji_Component}])+/gu;

const PLAIN_LETTERS: Record<string, string> = { Ł: 'L', ł: 'l', ı: 'i', Ħ: 'H', ħ: 'h' };

/** The font lacks some letters of Polish, Turkish and others, and prints them without their accents. */
const spell = (pdf: Pdf, letter: string) =>
  canPrint(pdf, letter) ? letter : (PLAIN_LETTERS[letter] ?? letter.normalize('NFD').charAt(0));

/** Days as both languages write them in figures: day, month, year. */
const toPrintable = (pdf: Pdf, document: BankDocument): BankDocument =>
  JSON.parse(
    JSON.stringify(document)
      .replace(/\b(\d{4})-(\d\d)-(\d\d)\b/g, '$3/$2/$1')
      .replace(EMOJI, '')
      .replace(/[\u0100-\u024f]/g, (letter) => spell(pdf, letter)),
  );

/** The library and the font are read only now, so the bank starts no slower. */
async function write(document: BankDocument): Promise<string> {
  const { default: PDFDocument } = await import('pdfkit');
  const size = document.paragraphs ? 'A5' : 'A4';
  const pdf = new PDFDocument({ size, margin: MARGIN, bufferPages: true, font: FONTS.regular.font });
  const { title, facts, paragraphs = [], tables = [], notes = [] } = toPrintable(pdf, document);
  pdf.info.Title = title;

  pdf.rect(0, 0, pdf.page.width, 8).fill(BRAND);
  styled(pdf, '', { font: 'bold', size: 22, color: BRAND }).text('Kiv Bank');
  styled(pdf, title, { ...STRONG, size: 16 }).text(title);
  pdf.y += 12;
  for (const fact of facts) writeRow(pdf, FACT_COLUMNS, fact, BODY);
  for (const paragraph of paragraphs)
    styled(pdf, paragraph, { ...BODY, size: 12 }).text(paragraph, MARGIN, pdf.y, { paragraphGap: 8 });
  for (const table of tables) writeTable(pdf, table);
  pdf.y += 20;
  for (const note of notes) styled(pdf, note, QUIET).text(note, MARGIN, pdf.y, { paragraphGap: 6 });

  numberPages(pdf);
  pdf.end();
  return (await buffer(pdf)).toString('base64');
}

/** Long enough for the requests that have come in meanwhile. */
const PAUSE = 10;

const underWay = new Map<string, Promise<string>>();
let last: Promise<unknown> = Promise.resolve();

/**
 * Its pages as Base64. Writing them keeps the process busy, so documents are written one at a time, with everybody's
 * requests in between, and one that is asked for again meanwhile is written once.
 */
export function writePdf(document: BankDocument): Promise<string> {
  const key = JSON.stringify(document);
  const known = underWay.get(key);
  if (known) return known;
  const written = last
    .then(() => sleep(PAUSE))
    .then(() => write(document))
    .finally(() => underWay.delete(key));
  underWay.set(key, written);
  last = written.catch(() => {});
  return written;
}
