import { MARKER_DRAWINGS, type MarkerDrawing } from './marker-drawings';
import { MarkerTypes } from './marker-types';

/** The markers as documents, for maps that take pictures only. They have no shadow. */
function toSvg({ width, height, shapes }: MarkerDrawing): string {
  const content = shapes.map((shape) => {
    if ('circle' in shape) {
      const [x, y, radius] = shape.circle;
      return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${shape.fill}"/>`;
    }
    const [x, y, scale] = shape.place ?? [0, 0, 1];
    const transform = shape.place ? ` transform="translate(${x} ${y}) scale(${scale})"` : '';
    return `<path d="${shape.path}" fill="${shape.fill}"${transform}/>`;
  });
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;
  return `<svg ${size} fill="none" xmlns="http://www.w3.org/2000/svg">${content.join('')}</svg>`;
}

export const userMarkerSvg = toSvg(MARKER_DRAWINGS[MarkerTypes.User]);
export const driverMarkerSvg = toSvg(MARKER_DRAWINGS[MarkerTypes.Driver]);
export const deliveryWorkMarkerSvg = toSvg(MARKER_DRAWINGS[MarkerTypes.DeliveryWork]);
export const destinationMarkerSvg = toSvg(MARKER_DRAWINGS[MarkerTypes.Destination]);
export const deliveryLocationMarkerSvg = toSvg(MARKER_DRAWINGS[MarkerTypes.DeliveryLocation]);

export const getStoreMarkerSvg = (type: MarkerTypes): string => toSvg(MARKER_DRAWINGS[type]);
export const getStoreFavoriteMarkerSvg = (status: MarkerTypes): string =>
  toSvg(
    MARKER_DRAWINGS[status === MarkerTypes.StoreFavNotAvailable ? status : MarkerTypes.StoreFav],
  );

export const svgToUri = (svg: string): string => `data:image/svg+xml;base64,${btoa(svg)}`;
