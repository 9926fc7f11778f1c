/*
 * Computes the sound sample by sample and writes it as a WAV file, header first. The output path
 * is relative to the project's root.
 */
import { writeFileSync } from 'node:fs';

// Two soft bells, a third apart: the sound of a new order.
const RATE = 22_050;
const BELLS = [
  { pitch: 880, at: 0 },
  { pitch: 1108.7, at: 0.16 },
];
const SECONDS = 1.1;

function sample(time: number): number {
  const sum = BELLS.reduce((level, { pitch, at }) => {
    const age = time - at;
    if (age < 0) return level;
    // Rises within 5 ms, as a sudden start would click, then dies away.
    const fade = Math.exp(-5 * age) * Math.min(1, age * 200);
    const tone = Math.sin(2 * Math.PI * pitch * age) + 0.3 * Math.sin(4 * Math.PI * pitch * age);
    return level + fade * tone;
  }, 0);
  // Beyond 1 the value would not fit 16 bits, and `writeInt16LE` would throw.
  return Math.max(-1, Math.min(1, sum * 0.4));
}

const length = Math.round(RATE * SECONDS);
const wav = Buffer.alloc(44 + length * 2);
wav.write('RIFF');
// Counts everything after these first 8 bytes: the other 36 of the header and two per sample.
wav.writeUInt32LE(36 + length * 2, 4);
wav.write('WAVEfmt ', 8);
wav.writeUInt32LE(16, 16);
wav.writeUInt16LE(1, 20); // plain samples
wav.writeUInt16LE(1, 22); // one channel
wav.writeUInt32LE(RATE, 24);
wav.writeUInt32LE(RATE * 2, 28);
wav.writeUInt16LE(2, 32);
wav.writeUInt16LE(16, 34);
wav.write('data', 36);
wav.writeUInt32LE(length * 2, 40);
for (let index = 0; index < length; index += 1) {
  wav.writeInt16LE(Math.round(sample(index / RATE) * 32_767), 44 + index * 2);
}
writeFileSync('src/assets/sounds/notif_vorna_2.wav', wav);
