import { useState, type ReactNode } from 'react';

import { useHardwareBack } from '@/platform/hardware-back';
import { useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';

import { SlideInView, type FlowDirection } from './slide-in-view';
import { useProductTakeover } from './use-product-takeover';

interface Props {
  /** Tells the steps apart: another one slides in. */
  place: string;
  flowDirection: FlowDirection;
  /** A campaign may have its own. */
  backgroundColor: string;
  onBack: () => void;
  children: ReactNode;
}

/** The step of the open product that the route names. */
export function ProductStep({ place, flowDirection, backgroundColor, onBack, children }: Props) {
  const takeover = useProductTakeover();
  useHardwareBack(onBack);
  useMaybePlayAudioOnceOnMount(takeover.audio);

  const [firstPlace] = useState(place);
  const [hasMoved, setHasMoved] = useState(false);
  if (!hasMoved && place !== firstPlace) setHasMoved(true);
  return (
    <SlideInView
      key={place}
      direction={hasMoved ? flowDirection : undefined}
      style={{
        flex: 1,
        width: '100%',
        backgroundColor: takeover.backgroundColor ?? backgroundColor,
      }}
    >
      {children}
    </SlideInView>
  );
}
