/*
 * Builds PNG and PDF files byte by byte from nothing but a name, so a name keeps its look without
 * anything being stored. `drawFile` chooses by the ending; a picture is computed pixel by pixel
 * and packed into chunks, while a page is written as PDF text with a table of byte positions.
 */
import { crc32, deflateSync } from 'node:zlib';

type File = { type: string; bytes: ArrayBuffer };

/** The seed's pictures and pages are drawn from their names, so that no binary files lie around. */
export function drawFile(name: string): File {
  // The hyphens become spaces and the ending goes: `price-list.pdf` is titled "price list".
  return name.endsWith('.pdf')
    ? { type: 'application/pdf', bytes: page(name.replaceAll('-', ' ').slice(0, -4)) }
    : { type: 'image/png', bytes: picture(name) };
}

/** A batik ground of four-petal flowers in the name's own colour. */
function picture(name: string): ArrayBuffer {
  const wide = name.startsWith('banner');
  const width = wide ? 600 : 240;
  const height = wide ? 260 : 240;
  const hue = crc32(name) % 360;
  const ground = colour(hue, 0.45);
  const petal = colour(hue + 25, 0.8);
  // Each PNG row starts with a filter byte, and zero means unfiltered, so the array's own zeros
  // serve. A row of 240 pixels takes 721 bytes.
  const rows = new Uint8Array(height * (width * 3 + 1));
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      const [u, v] = [(x % 60) - 30, (y % 60) - 30];
      // In each tile of 60 pixels the flower's edge lies 30 from the centre along the axes and
      // shrinks to 0 on the diagonals, which leaves four petals.
      const flower = Math.cos(2 * Math.atan2(v, u)) ** 2 * 30 > Math.hypot(u, v);
      rows.set(flower ? petal : ground, y * (width * 3 + 1) + 1 + x * 3);
    }
  }
  // `DataView` writes big-endian by default, as PNG requires. The last three bytes stay zero:
  // standard compression and filtering, no interlacing.
  const header = new DataView(new ArrayBuffer(13));
  header.setUint32(0, width);
  header.setUint32(4, height);
  header.setUint16(8, 0x0802); // eight bits a channel, red green blue
  return join([
    Uint8Array.of(0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a),
    chunk('IHDR', new Uint8Array(header.buffer)),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', new Uint8Array()),
  ]);
}

function colour(hue: number, light: number) {
  // With a light of 0.45 or 0.8 the results run from 69 to 250, so they fit in a byte.
  const channel = (shift: number) =>
    Math.round(255 * (light + 0.18 * Math.cos(((hue + shift) * Math.PI) / 180)));
  return [channel(0), channel(-120), channel(120)];
}

function chunk(type: string, data: Uint8Array) {
  const body = new Uint8Array(join([new TextEncoder().encode(type), data]));
  // The length counts the data alone, but the checksum covers the type as well.
  return new Uint8Array(join([fourBytes(data.length), body, fourBytes(crc32(body))]));
}

function fourBytes(value: number) {
  const view = new DataView(new ArrayBuffer(4));
  view.setUint32(0, value);
  return new Uint8Array(view.buffer);
}

function join(parts: Uint8Array[]): ArrayBuffer {
  const whole = new Uint8Array(parts.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole.buffer;
}

/** One page that carries its title. */
function page(title: string): ArrayBuffer {
  // Brackets and backslashes have a meaning inside a PDF string, so they are left out of the
  // title.
  const text = `BT /F1 24 Tf 72 740 Td (${title.replaceAll(/[()\\]/g, '')}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let body = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Positions and `/Length` count characters, which equal bytes only while the text is ASCII.
    // The header has 9 characters, so the first object is listed at `0000000009`; each entry must
    // be exactly 20 bytes long.
    const place = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // One more than the objects, for the free entry 0 that opens the table.
  const count = objects.length + 1;
  const end = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF`;
  return join([new TextEncoder().encode(body + end)]);
}
