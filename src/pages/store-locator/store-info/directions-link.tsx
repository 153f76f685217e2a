import { Link } from '@/ruv/components/link';
import { useFormatMessage } from '@/state/intl/format-message';
import type { Coordinates } from '@/utils/geolocation/device';

import { GREY } from './sections';

interface Props {
  activeCoordinates: Coordinates | null;
  mapPosition: Coordinates;
}

const toText = ({ lat, lng }: Coordinates): string => `${lat},${lng}`;

/** The form that every maps application understands. */
export function getMapsHref(from: Coordinates | null, to: Coordinates): string {
  const parameters = new URLSearchParams({ api: '1', destination: toText(to) });
  if (from) parameters.set('origin', toText(from));
  return `https://www.google.com/maps/dir/?${parameters.toString()}`;
}

export function DirectionsLink({ activeCoordinates, mapPosition }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <Link
      alignSelf="flex-start"
      href={getMapsHref(activeCoordinates, mapPosition)}
      _text={{ color: GREY, fontSize: 'md', fontWeight: 'bold' }}
    >
      {formatMessage({ id: 'directions' })}
    </Link>
  );
}
