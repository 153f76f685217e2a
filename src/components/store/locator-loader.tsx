import { StaticImages } from '@/state/content/static-images';

import { StaticImage } from '@/components/static-image';

/** The picture that goes with looking for a restaurant. */
export const StoreLocatorLoader = () => (
  <StaticImage
    source={StaticImages.StoreLocatorLoader}
    height="100px"
    width="100px"
    alt="Store locator loading"
  />
);
