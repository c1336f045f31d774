const rate = 8000;
const strokes = 4;
const secondsApart = 5;

/** A WAV file of 20 seconds with a bell that rings every five: three partials that fade out. */
export function bell() {
  const samples = rate * secondsApart * strokes;
  const file = Buffer.alloc(44 + samples, 128);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + samples, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  // Uncompressed, one channel, eight bits.
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples, 40);
  for (let index = 0; index < samples; index += 1) {
    const time = (index / rate) % secondsApart;
    const tone = [220, 440, 607].reduce((sum, pitch) => sum + Math.sin(2 * Math.PI * pitch * time), 0) / 3;
    file[44 + index] = 128 + Math.round(60 * tone * Math.exp(-1.2 * time));
  }
  return file;
}
