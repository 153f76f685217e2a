import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useOnboardingContext } from './context';
import type { Measures } from './reducer';

interface Props {
  /** What the step explains. */
  children: ReactNode;
  /** Under which the walkthrough's steps name it. */
  targetId: string;
  /** The step's number. */
  stepIndex: string;
  tooltipOffset?: unknown;
  /** Handed on to the layer that explains the step. */
  [style: string]: unknown;
}

const FIELDS = ['x', 'y', 'width', 'height', 'pageX', 'pageY'] as const;

const isSame = (one: Measures | undefined, other: Measures) =>
  FIELDS.every((field) => one?.[field] === other[field]);

/** Tells the walkthrough where its target lies. */
function MeasuredStep({ children, targetId: _, stepIndex, tooltipOffset, ...styles }: Props) {
  const { componentsList, addComponentsToList, updateComponentDetails, setDoneMeasures } =
    useOnboardingContext();
  const view = useRef<View>(null);
  const [measures, setMeasures] = useState<Measures>();
  const registered = componentsList[stepIndex]?.measures;

  const measure = () =>
    view.current?.measure((...values) => {
      const next = Object.fromEntries(
        FIELDS.map((field, at) => [field, Math.round(values[at] ?? 0)]),
      ) as unknown as Measures;
      if (isSame(measures, next)) return;
      setDoneMeasures(false);
      setMeasures(next);
    });

  const register = useEffectEvent((known: Measures) => {
    const details = { component: children, measures: known, tooltipOffset, styles };
    if (registered) updateComponentDetails(stepIndex, details);
    else addComponentsToList({ [stepIndex]: details });
  });
  useEffect(() => {
    if (measures && registered !== measures) register(measures);
  }, [measures, registered]);

  return (
    <View ref={view} collapsable={false} style={{ width: '100%' }} onLayout={measure}>
      {children}
    </View>
  );
}

/** Marks what a step of the walkthrough explains. Without one it is only its content. */
export function OnboardingStep(props: Props) {
  const { stepsData, containerMetrics, hasDoneOnboarding } = useOnboardingContext();
  const isExplained = Boolean(
    containerMetrics &&
    stepsData?.steps.some(({ target_id }) => target_id === props.targetId) &&
    !hasDoneOnboarding[stepsData.id],
  );
  // Its content keeps its state when the walkthrough is over.
  const [isMeasured, setIsMeasured] = useState(false);
  if (isExplained && !isMeasured) setIsMeasured(true);
  return isExplained || isMeasured ? <MeasuredStep {...props} /> : props.children;
}
