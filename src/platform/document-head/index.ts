export interface HelmetProps {
  /** What the browser calls the page. */
  title?: string;
  /** The page's one address, for search engines. */
  canonical?: string;
  description?: string;
  /** HTML for readers that run no scripts. */
  noScript?: string;
}

/** A phone's app has no document. */
export const Helmet = (_props: HelmetProps) => null;
