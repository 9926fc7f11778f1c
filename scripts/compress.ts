import { readdirSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';

/** Pictures and the browser's fonts are compressed already. */
const TEXT = /\.(js|css|html|json|svg)$/;

const endings = [
  ['.br', promisify(brotliCompress)],
  ['.gz', promisify(gzip)],
] as const;

/** Writes each text file a second and third time, compressed, for a server to choose from. */
export async function compressFiles(folder: string) {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  await Promise.all(
    names
      .filter((name) => TEXT.test(name))
      .map(async (name) => {
        const path = join(folder, name);
        const bytes = await readFile(path);
        await Promise.all(
          endings.map(async ([ending, compress]) =>
            writeFile(path + ending, await compress(bytes)),
          ),
        );
      }),
  );
}
