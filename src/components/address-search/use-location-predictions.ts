import { useEffect, useState } from 'react';

import { findPredictions, type LocationPrediction } from '@/platform/places';
import { useLocale } from '@/state/intl';
import { logger } from '@/utils/logger';

/** A shorter text fits half the country. */
export const SHORTEST_SEARCH = 3;

const NONE: readonly LocationPrediction[] = [];

/** The places that the maps service offers for a text, none while the text is short. */
export function useLocationPredictions(
  input: string,
  { addressesOnly = false }: { addressesOnly?: boolean } = {},
): readonly LocationPrediction[] {
  const { region } = useLocale();
  const [predictions, setPredictions] = useState(NONE);
  const isShort = input.length < SHORTEST_SEARCH;

  useEffect(() => {
    if (isShort) return undefined;
    // Answers overtake each other; only the one to the present text counts.
    let isCurrent = true;
    const show = (found: readonly LocationPrediction[]) => {
      if (isCurrent) setPredictions(found);
    };
    findPredictions(input, { addressesOnly, region }).then(show, (error: unknown) => {
      logger.warn({ message: 'useLocationPredictions error', error });
      show(NONE);
    });
    return () => {
      isCurrent = false;
    };
  }, [input, isShort, addressesOnly, region]);

  // What was found for the last text must not flash when the guest begins another.
  if (isShort && predictions.length > 0) setPredictions(NONE);
  return isShort ? NONE : predictions;
}
