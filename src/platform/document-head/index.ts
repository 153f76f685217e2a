export interface HelmetProps {
  /** What the browser calls the page. */
  title?: string;
  /** The page's one address, for search engines. */
  canonical?: string;
}

/** A phone's app has no document. */
export const Helmet = (_props: HelmetProps) => null;
