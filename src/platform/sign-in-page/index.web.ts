/** A browser comes back to this very app. */
export const getSignInRedirect = (_redirectPage: string): string => `${location.origin}/signin`;

const LOOK_EVERY_MS = 100;

export function openSignInPage(url: string): Promise<string | null> {
  const page = window.open(url, 'sign-in', 'width=480,height=640');
  if (!page) return Promise.resolve(null);
  return new Promise((resolve) => {
    const end = (address: string | null) => {
      clearInterval(timer);
      page.close();
      resolve(address);
    };
    const timer = setInterval(() => {
      if (page.closed) return end(null);
      try {
        // Readable only once the provider has sent it back here.
        if (page.location.origin === location.origin) end(page.location.href);
      } catch {
        // Still at the provider's.
      }
    }, LOOK_EVERY_MS);
  });
}
