// Records the local server's sample video: three seconds of a slow walk into one of its scenes.
import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { sceneSvg } from '../../server/pictures';

/**
 * Runs in the page, not in Node: evaluate sends over only its source, so it can't use imports or
 * other names from here, and it returns plain numbers because a buffer wouldn't survive the trip.
 */
async function record(svg: string) {
  const scene = Object.assign(new Image(), { src: `data:image/svg+xml,${encodeURIComponent(svg)}` });
  await scene.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 320 });
  const options = { mimeType: 'video/mp4;codecs=avc1.42001e', videoBitsPerSecond: 350_000 };
  const recorder = new MediaRecorder(canvas.captureStream(24), options);
  // Without a time slice the recorder hands over all its data once, after stop, so a single event
  // is enough.
  const recorded = new Promise<BlobEvent>((resolve) => recorder.addEventListener('dataavailable', resolve));

  recorder.start();
  // The clock sets the zoom, not a frame count. Halfway, the scene is drawn 528 by 352 from
  // -24,-16, which keeps it centred.
  for (let start = Date.now(), done = 0; done < 1; done = (Date.now() - start) / 3000) {
    const [wider, higher] = [0.2 * done * canvas.width, 0.2 * done * canvas.height];
    canvas.getContext('2d')?.drawImage(scene, -wider / 2, -higher / 2, canvas.width + wider, canvas.height + higher);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  return [...new Uint8Array(await (await recorded).data.arrayBuffer())];
}

async function main() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage();
  writeFileSync('server/pictures/film.mp4', Buffer.from(await page.evaluate(record, sceneSvg('waterpark', 502))));
  await browser.close();
}

void main();
