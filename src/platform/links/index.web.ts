/**
 * No browser hands over the links that a phone would. To see one work, open the page with it
 * (`/?link=velkaro%3A%2F%2Fmenu`), or give it to the running app from the page's own console:
 * `postMessage({ link: 'velkaro://menu' })`.
 */
const initialLink = new URLSearchParams(window.location.search).get('link');

export const getInitialLink = (): Promise<string | null> => Promise.resolve(initialLink);

export function subscribeToLinks(listener: (url: string) => void): () => void {
  const hear = ({ data, origin }: MessageEvent<{ link?: unknown } | null>) => {
    if (origin === window.location.origin && typeof data?.link === 'string') listener(data.link);
  };
  window.addEventListener('message', hear);
  return () => window.removeEventListener('message', hear);
}
