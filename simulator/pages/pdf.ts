import { type Customer, fullName } from '../customers/customers.ts';
import type { Answer } from '../http/answer.ts';

interface Letter {
  title: string;
  date: string;
  recipient: string[];
  lines: string[];
}

/** Codes of some characters outside Latin-1 in the standard PDF fonts. */
const signs: Record<string, string> = { '€': '\x80', '’': '\x92', œ: '\x9c', '\u202f': '\xa0' };

const escaped = (text: string) => text.replace(/[€’œ\u202f]/g, (sign) => signs[sign]).replace(/[\\()]/g, '\\$&');

const placed = (font: string, size: number, x: number, y: number, text: string) =>
  `/${font} ${size} Tf 1 0 0 1 ${x} ${y} Tm (${escaped(text)}) Tj\n`;

/** Encodes the title for a PDF's metadata, which has another encoding than the text of the page. */
const utf16 = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');

/** Returns a PDF file with one A4 page from Orvantis, in standard fonts. */
function pageOf({ title, date, recipient, lines }: Letter): Buffer {
  const text = [
    '0.76 0.18 0.08 rg 0 812 595 30 re f\nBT 1 1 1 rg\n',
    placed('B', 16, 50, 821, 'Orvantis'),
    '0.2 0.2 0.2 rg\n',
    ...recipient.map((line, index) => placed('R', 11, 330, 705 + 15 * (recipient.length - index), line)),
    placed('R', 10, 330, 685, `Le ${date}`),
    placed('B', 15, 50, 640, title),
    ...lines.map((line, index) => (line ? placed('R', 10.5, 50, 605 - 17 * index, line) : '')),
    placed('R', 8, 50, 40, 'Document de démonstration, sans valeur contractuelle.'),
    'ET',
  ].join('');
  const font = (name: string) => `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R/Lang(fr-FR)>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</R 5 0 R/B 6 0 R>>>>>>',
    `<</Length ${text.length}>>\nstream\n${text}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    `<</Title<feff${utf16(title)}>/Author(Orvantis)>>`,
  ];
  let file = '%PDF-1.4\n%\xe2\xe3\xcf\xd3\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}trailer\n<</Size ${size}/Root 1 0 R/Info 7 0 R>>\n`;
  return Buffer.from(`${file}${table}startxref\n${file.length}\n%%EOF\n`, 'latin1');
}

const today = () => new Date().toLocaleDateString('fr-FR');

/** Returns a letter to the customer. Letters of earlier days keep the address that the customer had before any change. */
export function letterTo(customer: Customer, title: string, lines: string[], date = today()): Buffer {
  const address = date === today() ? customer.clientReferent.adresse : customer.adresseAssuree;
  const { complementAdresse1, complementAdresse2, adresseData, lieuDitBp, codePostal, ville } = address;
  const recipient = [fullName(customer), complementAdresse1, complementAdresse2, adresseData, lieuDitBp, `${codePostal} ${ville}`];
  return pageOf({ title, date, recipient: recipient.filter((line) => line !== null), lines });
}

/** Returns a document without a recipient, in place of the file with this name. */
export const sheet = (name: string): Buffer =>
  pageOf({
    title: 'Exemple de document',
    date: today(),
    recipient: [],
    lines: [`Le vrai document (${name}) prendra la place de cette page.`],
  });

export const pdf = (body: Uint8Array): Answer => ({ headers: { 'content-type': 'application/pdf' }, body });
