import { primitive } from '@/ruv/themes/zu/primitives';

import { MarkerTypes } from './marker-types';

const { $white, $dodBrown, $fieryRed, $surfacesWhite } = primitive.zu;

type Shape =
  | { circle: readonly [x: number, y: number, radius: number]; fill: string }
  | {
      path: string;
      fill: string;
      /** Where the upper left corner of a glyph goes, and how much larger it gets. */
      place?: readonly [x: number, y: number, scale: number];
    };

/** A marker as plain data, from which both its component and its SVG text are made. */
export interface MarkerDrawing {
  width: number;
  height: number;
  shapes: readonly Shape[];
  hasShadow?: boolean;
  /** The point of the drawing that stands at the place. */
  tip: readonly [x: number, y: number];
}

const SCOOTER =
  'M17 5h-4v2h4v2.6L13.5 14H10V9H6c-2.2 0-4 1.8-4 4v3h2a3 3 0 0 0 6 0h4.5L19 10.4V7a2 2 0 0 0-2-2ZM7 17a1 1 0 0 1-1-1h2a1 1 0 0 1-1 1ZM5 5h5v2H5ZM19 13a3 3 0 1 0 0 6 3 3 0 0 0 0-6Zm0 4a1 1 0 1 1 0-2 1 1 0 0 1 0 2Z';
const BRIEFCASE =
  'M20 7h-4V5a2 2 0 0 0-2-2h-4a2 2 0 0 0-2 2v2H4a2 2 0 0 0-2 2v10c0 1.1.9 2 2 2h16a2 2 0 0 0 2-2V9a2 2 0 0 0-2-2Zm-10-2h4v2h-4Z';
const HOUSE = 'M12 3 2 12h3v8h5v-6h4v6h5v-8h3Z';
/** 17.5 wide and 15.3 high, its point below. */
const HEART =
  'M8.75 15.3 7.5 14.2C3 10.1 0 7.4 0 4.6 0 2 2 0 4.6 0 6.2 0 7.8.8 8.75 2 9.7.8 11.3 0 12.9 0c2.6 0 4.6 2 4.6 4.6 0 2.8-3 5.5-7.5 9.6Z';
/** The brand's V under its flame. */
const BRAND =
  'M0 16h18l12 32 12-32h18L38 68q-8 10-16 0ZM30 0c8 8 6 13 3 16 1-5-3-7-4-10-3 5-6 7-4 12-6-5-3-13 5-18Z';

/** A round head that narrows to a point at the bottom. */
function pin(x: number, y: number, radius: number, tip: number): string {
  const [left, right, neck] = [x - radius, x + radius, y + radius * 0.95];
  return `M${x} ${tip}C${x - 2} ${tip - 6} ${left} ${neck} ${left} ${y}A${radius} ${radius} 0 0 1 ${right} ${y}C${right} ${neck} ${x + 2} ${tip - 6} ${x} ${tip}Z`;
}

/** A ring of the same size as the hole's circle, drawn the other way round. */
const hole = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

const user: MarkerDrawing = {
  width: 28,
  height: 28,
  tip: [14, 14],
  hasShadow: true,
  shapes: [
    { circle: [14, 14, 10], fill: $white },
    { circle: [14, 14, 7], fill: '#3780D6' },
  ],
};

function store(type: MarkerTypes): MarkerDrawing {
  const fill =
    {
      [MarkerTypes.StoreOpenSelected]: $fieryRed as string,
      [MarkerTypes.StoreNotAvailable]: $surfacesWhite,
      [MarkerTypes.StoreNotAvailableSelected]: $surfacesWhite,
    }[type as string] ?? $dodBrown;
  const isLarge =
    type === MarkerTypes.StoreOpenSelected || type === MarkerTypes.StoreNotAvailableSelected;
  return isLarge
    ? {
        width: 54,
        height: 60,
        tip: [26.3, 57.4],
        hasShadow: true,
        shapes: [
          { path: pin(26.3, 21.5, 19.3, 57.4), fill },
          { path: BRAND, fill: '#fff', place: [15.2, 8, 0.37] },
        ],
      }
    : {
        width: 33,
        height: 46,
        tip: [16.1, 44.6],
        hasShadow: true,
        shapes: [
          { path: pin(16.1, 16.2, 15.3, 44.6), fill },
          { path: BRAND, fill: '#fff', place: [7.7, 5.9, 0.28] },
        ],
      };
}

const favorite = (type: MarkerTypes): MarkerDrawing => ({
  width: 51,
  height: 54,
  tip: [25, 48.2],
  hasShadow: true,
  shapes: [
    {
      path: pin(25, 19.8, 15.3, 48.2),
      fill: type === MarkerTypes.StoreFavNotAvailable ? $surfacesWhite : $dodBrown,
    },
    { path: HEART, fill: '#fff', place: [16.2, 13.3, 1] },
  ],
});

export const MARKER_DRAWINGS: Record<MarkerTypes, MarkerDrawing> = {
  [MarkerTypes.User]: user,
  [MarkerTypes.UserManual]: user,
  [MarkerTypes.Driver]: {
    width: 48,
    height: 60,
    tip: [16.8, 44],
    hasShadow: true,
    shapes: [
      { path: pin(16.8, 15.6, 15.3, 44), fill: $fieryRed },
      { path: SCOOTER, fill: $white, place: [6, 4.2, 0.9] },
    ],
  },
  [MarkerTypes.Destination]: {
    width: 33,
    height: 45,
    tip: [16.5, 44],
    hasShadow: true,
    shapes: [
      { path: pin(16.5, 15.6, 15.3, 44), fill: $dodBrown },
      { path: HOUSE, fill: $white, place: [7.5, 5.6, 0.75] },
    ],
  },
  [MarkerTypes.DeliveryWork]: {
    width: 33,
    height: 45,
    tip: [16.5, 44],
    shapes: [
      { path: pin(16.5, 15.6, 15.3, 44), fill: $dodBrown },
      { path: BRIEFCASE, fill: '#fff', place: [7.5, 6.4, 0.75] },
    ],
  },
  [MarkerTypes.DeliveryLocation]: {
    width: 31,
    height: 44,
    tip: [15.3, 43.7],
    shapes: [
      { circle: [17.5, 16.5, 9.5], fill: $white },
      { path: pin(15.3, 15.3, 15.3, 43.7) + hole(15.3, 15.3, 5.5), fill: $dodBrown },
    ],
  },
  [MarkerTypes.StoreOpen]: store(MarkerTypes.StoreOpen),
  [MarkerTypes.StoreOpenSelected]: store(MarkerTypes.StoreOpenSelected),
  [MarkerTypes.StoreNotAvailable]: store(MarkerTypes.StoreNotAvailable),
  [MarkerTypes.StoreNotAvailableSelected]: store(MarkerTypes.StoreNotAvailableSelected),
  [MarkerTypes.StoreFav]: favorite(MarkerTypes.StoreFav),
  [MarkerTypes.StoreFavNotAvailable]: favorite(MarkerTypes.StoreFavNotAvailable),
};
