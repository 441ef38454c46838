import { randomUUID } from 'node:crypto';

import { UPLOAD_CONFIG } from '@/constants';

import { createRandom } from './random';

interface Picture {
  type: string;
  bytes: Uint8Array;
}

const uploads = new Map<string, Picture>();

const { CDN_HOST } = UPLOAD_CONFIG.production.qiniu;

/** The address of a drawn picture: the same number and size give the same one. */
export const getPictureUrl = (number: number, width = 640, height = 420): string =>
  `${CDN_HOST}/sample/${width}x${height}-${number}.svg`;

export async function savePicture(file: File): Promise<{ id: string; key: string; url: string }> {
  const id = randomUUID();
  const key = `upload/${id}`;
  uploads.set(key, { type: file.type, bytes: new Uint8Array(await file.arrayBuffer()) });
  return { id, key, url: `${CDN_HOST}/${key}` };
}

/** An uploaded picture or a drawn one, whose key may tell its size. */
export function getPicture(key: string): Picture {
  return uploads.get(key) ?? { type: 'image/svg+xml', bytes: new TextEncoder().encode(draw(key)) };
}

function draw(key: string): string {
  const [, width = 640, height = 420] = (/(\d+)x(\d+)/.exec(key) ?? []).map(Number);
  const random = createRandom(key);
  const hue = Math.floor(random() * 360);
  const points = Array.from({ length: 9 }, (_, index) =>
    [(index * width) / 8, height * (0.75 - random() * 0.45)].map(Math.round).join(),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<rect width="100%" height="100%" fill="hsl(${hue} 45% 88%)"/>
<polygon points="0,${height} ${points.join(' ')} ${width},${height}" fill="hsl(${hue} 50% 62%)"/>
</svg>`;
}
