import type { MenuListing as Listing } from '@/state/menu/documents/main-menu-sections';
import type { GetVariantContentOptions } from '@/state/menu/documents/variant-content';

/** As much of an object of the older menu as its tile shows. */
export type MenuListing = Listing &
  Parameters<GetVariantContentOptions>[0] & {
    _id: string;
    _type: string;
    /** Of a section that stands for another page. */
    redirectLink?: { locale?: string | null } | null;
    options?: readonly (object | null)[] | null;
  };
