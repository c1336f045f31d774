// Generates the stand-in server's videos and animated emoji from animated SVG files. Needs ffmpeg:
// node --import tsx tools/images/film.ts [file name prefix …]
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { launchBrowser } from '../../e2e/browser';

const sources = 'tools/images/films';
const framesPerSecond = 15;

/** Emoji keep their transparent background. Videos are compressed for streaming. */
const formats = {
  emoji: { type: 'webp', options: ['-c:v', 'libwebp_anim', '-q:v', '70', '-loop', '0'] },
  videos: { type: 'mp4', options: ['-pix_fmt', 'yuv420p', '-crf', '30', '-movflags', '+faststart'] },
};

async function film(wanted: string[]) {
  const browser = await launchBrowser();
  for (const [kind, { type, options }] of Object.entries(formats))
    for (const file of readdirSync(`${sources}/${kind}`)) {
      if (wanted.length && !wanted.some((start) => file.startsWith(start))) continue;
      const svg = readFileSync(`${sources}/${kind}/${file}`, 'utf8');
      const page = await browser.newPage();
      await page.setContent(`<body style="margin:0">${svg.replace('<svg', '<svg style="display:block"')}`);
      const drawing = page.locator('svg').first();
      const seconds = Number(await drawing.getAttribute('data-seconds'));

      const target = `cloud/media/${kind}/${file.replace('svg', type)}`;
      mkdirSync(dirname(target), { recursive: true });
      const input = ['-f', 'image2pipe', '-framerate', String(framesPerSecond), '-i', '-'];
      const ffmpeg = spawn('ffmpeg', ['-loglevel', 'error', '-y', ...input, ...options, target], {
        stdio: ['pipe', 'inherit', 'inherit'],
      });
      const done = once(ffmpeg, 'exit');
      const frames = Math.round(seconds * framesPerSecond);
      for (let frame = 0; frame < frames; frame++) {
        await drawing.evaluate((element: SVGSVGElement, time) => {
          element.pauseAnimations();
          element.setCurrentTime(time);
        }, frame / framesPerSecond);
        ffmpeg.stdin.write(await drawing.screenshot({ omitBackground: true }));
        // The video's thumbnail.
        if (kind === 'videos' && frame === Math.round(frames / 4))
          await drawing.screenshot({ type: 'jpeg', quality: 80, path: target.replace('mp4', 'jpg') });
      }
      ffmpeg.stdin.end();
      await done;
      await page.close();
    }
  await browser.close();
}

if (spawnSync('ffmpeg', ['-version']).error) {
  console.error('Install ffmpeg first: it encodes the videos and animated emoji.');
  process.exit(1);
}
void film(process.argv.slice(2));
