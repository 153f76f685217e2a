export interface HelmetProps {
  /** What the browser calls the page. */
  title?: string;
}

/** A phone's app has no document. */
export const Helmet = (_props: HelmetProps) => null;
