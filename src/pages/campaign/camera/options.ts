export enum FlipMode {
  Front = 'front',
  Back = 'back',
}

export enum PhotoFormat {
  PNG = 'png',
  JPEG = 'jpeg',
  WEBP = 'webp',
}

/** What a campaign's page may ask of the camera. */
export interface CameraOptions {
  promptText?: string;
  /** Whether the guest may switch sides, and the flash. */
  flippable?: boolean;
  format?: PhotoFormat;
  /** In megabytes; a larger photo loses quality. */
  maxSize?: number;
  maxWidth?: number;
  maxHeight?: number;
  /** The guest sees the photo before it is sent. */
  enablePreview?: boolean;
  /** A data URL, an https address, or a PNG as bare Base64 text. */
  imageOverlay?: string;
  textInstructions?: string;
  /** Photos of the front camera are mirrored back. */
  fixMirroring?: boolean;
}

const DEFAULTS: CameraOptions = {
  format: PhotoFormat.JPEG,
  maxSize: 3,
  maxWidth: 1080,
  maxHeight: 1920,
};

const TYPES: Record<keyof CameraOptions, 'string' | 'boolean' | 'number'> = {
  promptText: 'string',
  flippable: 'boolean',
  format: 'string',
  maxSize: 'number',
  maxWidth: 'number',
  maxHeight: 'number',
  enablePreview: 'boolean',
  imageOverlay: 'string',
  textInstructions: 'string',
  fixMirroring: 'boolean',
};

const FORMATS: readonly unknown[] = Object.values(PhotoFormat);

/** Reads the options text of a page. One that can't be read gives the defaults. */
export function normalizeCameraOptions(text: string | undefined): CameraOptions {
  let given: Record<string, unknown> | null = null;
  try {
    given = text ? (JSON.parse(text) as typeof given) : null;
  } catch {
    return DEFAULTS;
  }
  if (given === null) return DEFAULTS;
  // What a page sends is shown and counted with: a member of another type would stop the app.
  const options: CameraOptions = Object.fromEntries(
    Object.entries(TYPES)
      .filter(([name, type]) => typeof given[name] === type)
      .map(([name]) => [name, given[name]]),
  );
  return FORMATS.includes(options.format) ? options : { ...options, format: undefined };
}
