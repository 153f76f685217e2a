import { fitPoints, lookBetween, moveBy, offsetFromCenter, showRegion, zoomAt } from './projection';

const miami = { lat: 25.78, lng: -80.19 };
const phone = { width: 400, height: 300 };
const at = (center = miami, zoom = 12) => ({ center, zoom });

/** Where a place is on the screen, in whole pixels. */
const pixelOf = (...[point, camera]: Parameters<typeof offsetFromCenter>) => {
  const { x, y } = offsetFromCenter(point, camera);
  return [Math.round(x) + 0, Math.round(y) + 0];
};

it('keeps the place under a finger there, whether the map is moved or comes closer', () => {
  const place = { lat: 25.8, lng: -80.15 };
  const [x = 0, y = 0] = pixelOf(place, at());
  expect(pixelOf(place, moveBy(at(), { x: 40, y: -30 }))).toEqual([x + 40, y - 30]);
  expect(pixelOf(place, zoomAt(at(), 15, offsetFromCenter(place, at())))).toEqual([x, y]);
  // The zoom ends at some point, and the map must not slide away then.
  expect(zoomAt(at(miami, 20), 25, { x: 100, y: 100 }).center.lng).toBeCloseTo(miami.lng, 9);
});

it.each([
  ['wide apart', [miami, { lat: 43.65, lng: -79.38 }], 80],
  ['side by side', [miami, { lat: 25.78, lng: -80.25 }], 80],
  ['three', [miami, { lat: 25.8, lng: -80.1 }, { lat: 25.7, lng: -80.3 }], 50],
])('has all points in sight: %s', (_case, points, padding) => {
  const camera = fitPoints(points, phone, padding)!;
  const offsets = points.map((point) => pixelOf(point, camera));
  const reach = (axis: 0 | 1) => Math.max(...offsets.map((offset) => Math.abs(offset[axis]!)));
  const [x, y] = [reach(0), reach(1)];
  expect(x).toBeLessThanOrEqual(200 - padding);
  expect(y).toBeLessThanOrEqual(150 - padding);
  // No further away than needed.
  expect(Math.max(x / (200 - padding), y / (150 - padding))).toBeCloseTo(1, 1);
});

it('looks at one place from a little above, at none not at all, and takes a map of any size', () => {
  expect(fitPoints([miami], phone, 80)).toEqual({
    center: { lat: expect.closeTo(25.78), lng: expect.closeTo(-80.19) },
    zoom: 15,
  });
  expect(fitPoints([], phone, 80)).toBeUndefined();
  const far = fitPoints([miami, { lat: 25.8, lng: -80.1 }], { width: 120, height: 120 }, 80)!;
  expect(far.zoom).toBeGreaterThan(8);
});

it('shows a whole country at first, and its coming closer never leaves the way', () => {
  const country = { center: { lat: 39.83, lng: -98.58 }, latitudeDelta: 45, longitudeDelta: 61.3 };
  const start = showRegion(country, phone);
  for (const lng of [-98.58 - 30.6, -98.58 + 30.6]) {
    expect(Math.abs(pixelOf({ lat: 39.83, lng }, start)[0]!)).toBeLessThanOrEqual(200);
  }
  expect(lookBetween(start, at(), 1)).toEqual(
    at({ lat: expect.closeTo(25.78), lng: expect.closeTo(-80.19) } as never),
  );
  for (const share of [0.2, 0.5, 0.9]) {
    const [x = 0, y = 0] = pixelOf(miami, lookBetween(start, at(), share));
    expect(Math.hypot(x, y)).toBeLessThan(200);
  }
});
