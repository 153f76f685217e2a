import { FlipMode, normalizeCameraOptions } from '@/pages/campaign/camera/options';
import { processPhoto } from '@/pages/campaign/camera/process-photo';

const ROUNDS = 7;
const [WIDTH, HEIGHT] = [3024, 4032];

const createCanvas = (width: number, height: number) =>
  Object.assign(document.createElement('canvas'), { width, height });

/** Enough detail for a file as large as a camera's. */
function takePhoto(): string {
  const canvas = createCanvas(WIDTH, HEIGHT);
  const context = canvas.getContext('2d')!;
  for (let spot = 0; spot < 40_000; spot += 1) {
    context.fillStyle = `hsl(${(spot * 47) % 360} 60% 50%)`;
    context.fillRect((spot * 7919) % WIDTH, (spot * 104_729) % HEIGHT, 60, 60);
  }
  return canvas.toDataURL('image/jpeg');
}

async function shrinkBare(uri: string, width: number, height: number): Promise<string> {
  const image = new Image();
  image.src = uri;
  await image.decode();
  const canvas = createCanvas(width, height);
  canvas.getContext('2d')!.drawImage(image, 0, 0, width, height);
  return canvas.toDataURL('image/jpeg');
}

async function time(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

async function measure() {
  const uri = takePhoto();
  const photo = { uri, base64: uri.slice(uri.indexOf(',') + 1), width: WIDTH, height: HEIGHT };
  const { format, maxSize, maxWidth = 0, maxHeight = 0 } = normalizeCameraOptions('');
  const times = { bare: [] as number[], app: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.bare.push(await time(() => shrinkBare(uri, maxWidth, maxHeight)));
    times.app.push(
      await time(() => processPhoto(photo, FlipMode.Back, format, maxSize, maxWidth, maxHeight)),
    );
  }
  return times;
}

/** The benchmark reads it from there. */
void measure().then((measured) => Object.assign(globalThis, { measured }));
