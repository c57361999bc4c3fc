/**
 * Draws the application's raster pictures: npm run pictures
 * Scenes are in scenes.ts, the things in them in shapes.ts, the brands' colours and launcher icons in brands.ts.
 * The files are committed; run this after a change to a drawing.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { schemeOf } from '../../src/shared/ui/theme/schemes';
import { brands, launcherScenes, logoMarkup } from './brands';
import { brandScenes, type Scene, scenes } from './scenes';

const IMAGES = 'src/shared/ui/images';
const LOGOS = 'sandbox/pictures/logos';

async function write(path: string, { width, height, draw }: Scene, scale: number) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${draw()}</svg>`;
  const drawn = sharp(new Resvg(svg, { fitTo: { mode: 'zoom', value: scale } }).render().asPng());
  const encoded = path.endsWith('.webp')
    ? drawn.webp({ quality: 86, effort: 6 })
    : path.endsWith('.jpg')
      ? drawn.jpeg({ quality: 80, mozjpeg: true })
      : drawn.png({ palette: path.startsWith(IMAGES), quality: 92, effort: 10 });
  await mkdir(dirname(path), { recursive: true });
  await writeFile(path, await encoded.toBuffer());
}

/** One file for each density of phone, named as React Native looks them up. */
async function writeDensities(folder: string, all: Record<string, Scene>) {
  for (const [name, scene] of Object.entries(all))
    for (const scale of scene.blurred ? [1] : [1, 2, 3])
      await write(join(folder, scale === 1 ? name : name.replace('.', `@${scale}x.`)), scene, scale);
}

async function main() {
  await writeDensities(IMAGES, scenes);
  await mkdir(LOGOS, { recursive: true });
  for (const [name, brand] of Object.entries(brands)) {
    await writeFile(join(LOGOS, `${name}.svg`), logoMarkup(brand));
    const { tints, stage } = brand;
    if (tints && stage)
      await writeDensities(join(IMAGES, name), brandScenes(schemeOf(name).Buttons.Brand, tints, stage));
    for (const [file, scene] of Object.entries(launcherScenes(brand)))
      await write(join('assets', name, file), scene, file === 'splash.png' ? 4 : 1);
  }
}

void main();
