import type { PhotoStep, SaveOption } from './edit-photo';

/** Draws the photo once, whatever the steps are. */
export async function editPhoto(
  uri: string,
  steps: readonly PhotoStep[],
  { format = 'jpeg', compress, base64 }: SaveOption,
): Promise<string | undefined> {
  const photo = new Image();
  photo.src = uri;
  await photo.decode();
  let { naturalWidth: width, naturalHeight: height } = photo;
  let [x, y] = [1, 1];
  for (const step of steps) {
    if ('resize' in step) {
      const asked = step.resize;
      const shape = width / height;
      width = asked.width ?? (asked.height ?? height) * shape;
      height = asked.height ?? width / shape;
    } else if ('rotate' in step) [x, y] = [-x, -y];
    else y = -y;
  }
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: Math.round(width), height: Math.round(height) });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No room to draw the photo in');
  context.setTransform(x, 0, 0, y, x < 0 ? canvas.width : 0, y < 0 ? canvas.height : 0);
  context.drawImage(photo, 0, 0, canvas.width, canvas.height);
  if (!base64) return undefined;
  const dataUrl = canvas.toDataURL(`image/${format}`, compress);
  return dataUrl.slice(dataUrl.indexOf(',') + 1);
}
