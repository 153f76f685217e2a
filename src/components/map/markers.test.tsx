import { act } from '@testing-library/react-native';

import { CoordinateTypes } from '@/state/geolocation';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { getStoreFavoriteMarkerSvg, getStoreMarkerSvg, svgToUri } from './marker-svg';
import { MarkerTypes } from './marker-types';
import { useMap } from './use-map';

jest.mock('@/platform/map', () => ({ MapView: 'MapView', MapPin: 'MapPin' }));

const here = { lat: 25, lng: -80 };

it('keeps a marker by its id, and draws only what has changed', () => {
  const { result } = renderHookInApp(() => useMap({ position: here }), {
    geolocation: { activeCoordinates: here, coordinatesType: CoordinateTypes.MANUAL },
  });
  const shown = () =>
    (result.current.map.props as { children: { key: string; props: { location: unknown } }[] })
      .children;
  const request = { id: 'store', type: MarkerTypes.StoreOpen, location: here };

  act(() => void result.current.createMarker(request));
  const first = result.current.map;
  act(() => void result.current.createMarker({ ...request, location: { ...here } }));
  expect(result.current.map).toBe(first);

  const there = { lat: 26, lng: -81 };
  act(() => {
    result.current.createMarker({ ...request, location: there });
    result.current.createMarker({ ...request, id: 'lost', location: { lat: Number.NaN, lng: 0 } });
    // Where the guest has searched is known, but not shown.
    result.current.createMarker({ id: 'user', type: MarkerTypes.UserManual, location: here });
  });
  expect(shown().map(({ key, props }) => [key, props.location])).toEqual([['store', there]]);
  act(() => result.current.clearMarkers());
  expect(shown()).toEqual([]);
});

it('has each marker as a picture, too', () => {
  const large = getStoreMarkerSvg(MarkerTypes.StoreOpenSelected);
  expect(large).toMatch(/^<svg width="54" height="60" viewBox="0 0 54 60".*fill="rgb\(214,35,0\)"/);
  expect(getStoreFavoriteMarkerSvg(MarkerTypes.StoreOpen)).toContain('fill="#502314"');
  expect(atob(svgToUri(large).split(',')[1] ?? '')).toBe(large);
});
