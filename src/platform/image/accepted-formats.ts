/** Tells the content service that it may answer with the smallest format. */
export const ACCEPT_AVIF: Record<string, string> | undefined = {
  accept: 'image/avif,image/webp,image/*',
};
