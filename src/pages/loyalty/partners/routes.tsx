import { MarquellLandingPage } from './landing';
import { MarquellLocation } from './location';
import { MarquellRedirect } from './redirect';
import { useMarquellDisabledPage } from './use-marquell-disabled-page';

export const MarquellPlusPage = () => useMarquellDisabledPage() ?? <MarquellLandingPage />;
export const MarquellLocationPage = () => useMarquellDisabledPage() ?? <MarquellLocation />;
export const MarquellRedirectPage = () => useMarquellDisabledPage() ?? <MarquellRedirect />;
