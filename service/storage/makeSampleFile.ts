import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** A small file that really opens, whatever the sample data says it holds. */
export function makeSampleFile(pathname: string): { content: string | ArrayBuffer; type: string } {
  const name = decodeURIComponent(pathname.split('/').at(-1) ?? '');
  if (name.endsWith('.pdf')) {
    return { content: onePagePdf('Orvanel sample scenario'), type: 'application/pdf' };
  }
  if (name.endsWith('.zip')) return { content: EMPTY_ZIP, type: 'application/zip' };
  if (name.endsWith('.wav')) return { content: fadingTone(), type: 'audio/wav' };
  if (name.endsWith('.webm')) return { content: lamp(), type: 'video/webm' };
  return { content: `${name}\n`, type: 'text/plain; charset=utf-8' };
}

const EMPTY_ZIP = `PK\u0005\u0006${'\0'.repeat(18)}`;

/** Three seconds of film. */
const lamp = () => new Uint8Array(readFileSync(join(__dirname, 'lamp.webm'))).buffer;

function onePagePdf(text: string) {
  const drawing = `BT /F1 24 Tf 72 720 Td (${text}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let pdf = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = pdf.length;
    pdf += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = pdf.length;
  return `${pdf}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
}

/** Five seconds of sound, long enough to see a player move. */
function fadingTone(): ArrayBuffer {
  const rate = 8000;
  const length = rate * 5;
  const header = 44;
  const wave = new DataView(new ArrayBuffer(header + length));
  const text = (offset: number, value: string) =>
    [...value].forEach((letter, index) => wave.setUint8(offset + index, letter.charCodeAt(0)));
  text(0, 'RIFF');
  wave.setUint32(4, header - 8 + length, true);
  text(8, 'WAVEfmt ');
  wave.setUint32(16, 16, true);
  // Uncompressed, one channel, one byte a sample.
  wave.setUint16(20, 1, true);
  wave.setUint16(22, 1, true);
  wave.setUint32(24, rate, true);
  wave.setUint32(28, rate, true);
  wave.setUint16(32, 1, true);
  wave.setUint16(34, 8, true);
  text(36, 'data');
  wave.setUint32(40, length, true);
  for (let n = 0; n < length; n += 1) {
    wave.setUint8(header + n, 128 + Math.sin((n * 2 * Math.PI * 220) / rate) * 40 * (1 - n / length));
  }
  return wave.buffer;
}
